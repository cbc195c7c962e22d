/** The app's one account module, where users sign in and the session is checked. */
export const accountModule = {
  type: 'LoginRegister',
  directory: 'xn_ymcds4a',
  id: '57c3e53340b5c75506238ae0',
} as const;
