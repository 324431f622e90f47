import { type RefObject, useEffect } from 'react';
import type { BottomSheetModalRef } from './BottomSheetModal';

/** Opens and closes a sheet as its caller's flag says. */
export function usePresentBottomSheet(
  sheet: RefObject<Pick<BottomSheetModalRef, 'present' | 'dismiss'> | null>,
  isVisible: boolean,
) {
  useEffect(() => {
    if (isVisible) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [isVisible, sheet]);
}
