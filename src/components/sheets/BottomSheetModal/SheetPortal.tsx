import { usePortal } from '@gorhom/portal';
import { type ReactNode, useId, useLayoutEffect } from 'react';
import { SHEETS } from './SheetHost';

/**
 * Hands a sheet over to its host before the screen is drawn. The library's own component does so
 * later: a text box in the sheet then gets its old text back for a moment, which moves the cursor to
 * the end and loses letters typed meanwhile.
 */
export function SheetPortal({ children }: { children: ReactNode }) {
  const name = useId();
  const { addPortal, removePortal } = usePortal(SHEETS);
  useLayoutEffect(() => addPortal(name, children), [addPortal, name, children]);
  useLayoutEffect(() => () => removePortal(name), [removePortal, name]);
  return null;
}
