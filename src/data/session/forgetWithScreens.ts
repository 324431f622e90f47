import type { Middleware } from '@reduxjs/toolkit';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { queryClient } from '@/core/query/queryClient';
import { forgetPerson } from '@/core/session/forgetPerson';
import { logOut } from './logOut';

/**
 * What screens show of the person goes in the same moment as they do. Taken away earlier, they would ask
 * for it once more, without a session. The block of a device is lifted no sooner either: home would
 * start behind the sheet, and its refused calls would raise the block anew.
 */
export const forgetWithScreens: Middleware = () => (next) => (action) => {
  const result = next(action);
  if (logOut.fulfilled.match(action)) {
    useDeviceBindingStore.setState(useDeviceBindingStore.getInitialState(), true);
    queryClient.clear();
    void forgetPerson();
  }
  return result;
};
