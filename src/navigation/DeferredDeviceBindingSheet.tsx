import { useState } from 'react';
import { useDeviceBindingStore } from '@/core/device/useDeviceBindingStore';
import { useGeneration } from './generations/useGeneration';

/**
 * Loads the sheet when a device is blocked for the first time, because most people never need it.
 * It stays mounted afterwards, so that it can slide out.
 */
export function DeferredDeviceBindingSheet() {
  const { DeviceBindingSheet } = useGeneration();
  const isNeeded = useDeviceBindingStore(
    ({ requestBlocked, showDeviceBindingSheet }) => requestBlocked || showDeviceBindingSheet,
  );
  const [wasNeeded, setWasNeeded] = useState(isNeeded);
  if (isNeeded && !wasNeeded) setWasNeeded(true);
  return wasNeeded ? <DeviceBindingSheet /> : null;
}
