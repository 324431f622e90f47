import { links } from '@/platform/links';

/**
 * Opens the system settings for location, or the app's own settings page where the system has no
 * such page.
 */
export async function openLocationServicesSettings(): Promise<void> {
  try {
    await links.openLocationSettings();
  } catch {
    await links.openSettings();
  }
}
