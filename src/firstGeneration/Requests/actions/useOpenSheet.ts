import { useEffect, useRef, useState } from 'react';

export type OpenSheet = 'menu' | 'comment' | 'share';

/** The next sheet comes when the menu has slid away. */
const MENU_TIME = 500;

/** One of several sheets at a time; one that the menu leads to waits until the menu has gone. */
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
