import { useBackHandler } from '@/components/sheets/useBackHandler';

/**
 * Handles the device's back press instead of the sheet around it, which would only slide out. This
 * works because handlers registered later run first, and a sheet's content mounts after the sheet.
 */
export function OnBackPress({ handler }: { handler: () => void }) {
  useBackHandler(() => {
    handler();
    return true;
  });
  return null;
}
