import { type RefObject, useEffect } from 'react';
import type { BottomSheetModalRef } from './BottomSheetModal';

/** Opens the sheet when `isVisible` becomes true and closes it when that becomes false. */
export function usePresentBottomSheet(
  sheet: RefObject<Pick<BottomSheetModalRef, 'present' | 'dismiss'> | null>,
  isVisible: boolean,
) {
  useEffect(() => {
    if (isVisible) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [isVisible, sheet]);
}
