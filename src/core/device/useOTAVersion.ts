import { useEffect, useState } from 'react';
import { device } from '@/platform/device';
import { updates } from '@/platform/updates';

/**
 * The app's version, such as "2.1.0". After an over-the-air update its label is added:
 * "2.1.0/1f3a".
 */
export function useOTAVersion(): { appVersion: string } {
  const [label, setLabel] = useState<string | null>(null);
  useEffect(() => {
    updates.getLabel().then(setLabel, () => {});
  }, []);
  const { appVersion } = device.getFacts();
  return { appVersion: label ? `${appVersion}/${label}` : appVersion };
}
