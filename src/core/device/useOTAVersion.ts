import { useEffect, useState } from 'react';
import { device } from '@/platform/device';
import { updates } from '@/platform/updates';

/** "2.1.0", with the label of newer code that runs in place of the installed one: "2.1.0/1f3a". */
export function useOTAVersion(): { appVersion: string } {
  const [label, setLabel] = useState<string | null>(null);
  useEffect(() => {
    updates.getLabel().then(setLabel, () => {});
  }, []);
  const { appVersion } = device.getFacts();
  return { appVersion: label ? `${appVersion}/${label}` : appVersion };
}
