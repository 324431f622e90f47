import type { Middleware } from '@reduxjs/toolkit';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { logOut } from './logOut';

/**
 * A blocked device is free again once the person has signed out, and not before: home would start
 * behind the sheet, and its refused calls would raise the block anew.
 */
export const liftDeviceBlock: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (logOut.fulfilled.match(action)) {
    useDeviceBindingStore.setState(useDeviceBindingStore.getInitialState(), true);
  }
  return result;
};
