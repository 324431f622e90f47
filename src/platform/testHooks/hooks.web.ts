type Installer = typeof import('./installDeviceHooks.web');

/**
 * Absent in ordinary builds. `require` within the test keeps the module out of their bundle, which an
 * import would not.
 */
export const hooks: ReturnType<Installer['installDeviceHooks']> | undefined =
  process.env.EXPO_PUBLIC_DEVICE_HOOKS === '1'
    ? (require('./installDeviceHooks.web') as Installer).installDeviceHooks()
    : undefined;
