import { useEffect, useRef, useState } from 'react';

export type OpenSheet = 'menu' | 'comment' | 'share';

/** Milliseconds that the menu takes to slide out. The next sheet opens after that. */
const MENU_TIME = 500;

/**
 * Opens one sheet at a time. A sheet that is opened from the menu waits until the menu has closed.
 */
export function useOpenSheet() {
  const [open, setOpen] = useState<OpenSheet>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function afterMenu(act: () => void) {
    clearTimeout(timer.current);
    if (open !== 'menu') return act();
    setOpen(undefined);
    timer.current = setTimeout(act, MENU_TIME);
  }
  return { open, setOpen, afterMenu };
}
