/**
 * Field definitions shared by the account forms. `as const` keeps each `name` a literal type, and
 * the names are the keys under which the actions read the values, so both sides must change
 * together.
 */
export const fullname = {
  name: 'fullname',
  label: 'نام',
  fieldType: 'text',
  fillType: true,
  autoComplete: 'name',
} as const;

export const username = {
  name: 'username',
  label: 'نام کاربری',
  fieldType: 'username',
  fillType: true,
} as const;

export const password = {
  name: 'password',
  label: 'پسورد',
  fieldType: 'password',
  fillType: true,
} as const;

/**
 * Tells the browser to offer a new password instead of filling in a saved one.
 */
export const newPassword = { ...password, autoComplete: 'new-password' } as const;

export const activeCode = {
  name: 'active_code',
  label: 'کد فعال سازی',
  fieldType: 'number',
  fillType: true,
  autoComplete: 'one-time-code',
} as const;
