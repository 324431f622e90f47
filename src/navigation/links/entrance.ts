import { useEffect } from 'react';
import { create } from 'zustand';

/** Whether the screens may be opened from outside: they stand, and no lock covers them. */
export const useEntranceStore = create(() => ({ isOpen: false }));

/** A navigator opens the entrance while it can take links, and closes it when it leaves. */
export function useEntrance(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return;
    useEntranceStore.setState({ isOpen: true });
    return () => useEntranceStore.setState({ isOpen: false });
  }, [isOpen]);
}
