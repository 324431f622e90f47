import { usePortal } from '@gorhom/portal';
import { type ReactNode, useId, useLayoutEffect } from 'react';
import { SHEETS } from './SheetHost';

/**
 * Passes its children to `SheetHost` in a layout effect. The library's own `Portal` uses a later
 * effect: an input in the sheet would then get its previous text back for a moment, which moves the
 * cursor to the end and loses letters.
 */
export function SheetPortal({ children }: { children: ReactNode }) {
  const name = useId();
  const { addPortal, removePortal } = usePortal(SHEETS);
  useLayoutEffect(() => addPortal(name, children), [addPortal, name, children]);
  useLayoutEffect(() => () => removePortal(name), [removePortal, name]);
  return null;
}
