/** In the packed app, the native bridge is injected before any script runs. */
const { Capacitor } = globalThis as { Capacitor?: { isNativePlatform(): boolean } };

export const isPhone = Capacitor?.isNativePlatform() ?? false;
