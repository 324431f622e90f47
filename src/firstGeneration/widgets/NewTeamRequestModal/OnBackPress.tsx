import { useBackHandler } from '@/components/sheets/useBackHandler';

/**
 * Within a sheet, hears the device's back press before the sheet itself, which would only slide
 * out: what is drawn in a sheet is there after it.
 */
export function OnBackPress({ handler }: { handler: () => void }) {
  useBackHandler(() => {
    handler();
    return true;
  });
  return null;
}
