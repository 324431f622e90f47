import { useState } from 'react';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { useGeneration } from './generations/useGeneration';

/** Most people never see it: it is fetched with the first block, and stays to slide out. */
export function DeferredDeviceBindingSheet() {
  const { DeviceBindingSheet } = useGeneration();
  const isNeeded = useDeviceBindingStore(
    ({ requestBlocked, showDeviceBindingSheet }) => requestBlocked || showDeviceBindingSheet,
  );
  const [wasNeeded, setWasNeeded] = useState(isNeeded);
  if (isNeeded && !wasNeeded) setWasNeeded(true);
  return wasNeeded ? <DeviceBindingSheet /> : null;
}
