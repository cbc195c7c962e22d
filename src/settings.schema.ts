/** What the app must be told from outside. The build and the app check it with the same rules. */
const hexId = /^[0-9a-f]{24}$/;

const rules = {
  VITE_PANEL_URL: [/^https?:\/\/[^/\s]+$/, 'a scheme and a host, without a slash at the end'],
  VITE_APP_TOKEN: [/^[a-z]{2}[A-Za-z0-9]{88}$/, 'two lower-case letters and 88 letters or digits'],
  VITE_APP_ID: [hexId, '24 hexadecimal digits'],
  VITE_VIP_ROLE_ID: [hexId, '24 hexadecimal digits'],
  VITE_STORE_URL: [/^https?:\/\/\S+$/, 'a web address'],
} as const satisfies Record<string, readonly [RegExp, string]>;

export type SettingName = keyof typeof rules;

/** Names every setting that is missing or malformed; never repeats a value, since one is secret. */
export function settingFaults(values: Record<string, string | undefined>): string[] {
  return Object.entries(rules).flatMap(([name, [pattern, meaning]]) => {
    const value = values[name];
    if (!value) return [`${name} is missing: it must be ${meaning}.`];
    return pattern.test(value) ? [] : [`${name} is malformed: it must be ${meaning}.`];
  });
}
