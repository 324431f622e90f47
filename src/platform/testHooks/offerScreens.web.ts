import type { DeviceHooks } from './contract';
import { hooks } from './hooks.web';

/** Lets a test open screens directly. Does nothing in ordinary builds. */
export function offerScreens(open: DeviceHooks['openScreen']): void {
  if (hooks) hooks.openScreen = open;
}
