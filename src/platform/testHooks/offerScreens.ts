import type { DeviceHooks } from './contract';

/** A phone has no test hooks. */
export function offerScreens(_open: DeviceHooks['openScreen']): void {}
