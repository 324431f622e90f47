import { links } from '@/platform/links';

/** Where the person switches the device's location on; the client's own page where there is none. */
export async function openLocationServicesSettings(): Promise<void> {
  try {
    await links.openLocationSettings();
  } catch {
    await links.openSettings();
  }
}
