import { useState } from 'react';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { lazyView } from '@/core/loading/lazyView';

const Sheet = lazyView(() => import('@/screens/Auth/DeviceBinding/DeviceBindingSheetV2'));

/** Most people never see it: it is fetched with the first block, and stays to slide out. */
export function DeferredDeviceBindingSheet() {
  const isNeeded = useDeviceBindingStore(
    ({ requestBlocked, showDeviceBindingSheet }) => requestBlocked || showDeviceBindingSheet,
  );
  const [wasNeeded, setWasNeeded] = useState(isNeeded);
  if (isNeeded && !wasNeeded) setWasNeeded(true);
  return wasNeeded ? <Sheet /> : null;
}
