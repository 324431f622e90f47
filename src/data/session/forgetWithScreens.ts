import type { Middleware } from '@reduxjs/toolkit';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { queryClient } from '@/core/query/queryClient';
import { forgetPerson } from '@/core/session/forgetPerson';
import { logOut } from './logOut';

/**
 * Deletes the person's data in the same moment in which the store is reset and the screens
 * disappear. With an earlier deletion, the screens would request their data again without a
 * session. The block of a device isn't lifted earlier either: the home screen would start behind
 * the sheet, and its refused requests would set the block again.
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
