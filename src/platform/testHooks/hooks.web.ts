type Installer = typeof import('./installDeviceHooks.web');

/**
 * Undefined in ordinary builds. `require` inside the condition keeps the module out of their
 * bundle; an `import` would not.
 */
export const hooks: ReturnType<Installer['installDeviceHooks']> | undefined =
  process.env.EXPO_PUBLIC_DEVICE_HOOKS === '1'
    ? (require('./installDeviceHooks.web') as Installer).installDeviceHooks()
    : undefined;
