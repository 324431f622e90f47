import { useEffect } from 'react';
import { create } from 'zustand';

const useEntranceStore = create(() => ({ isOpen: false }));

/** Whether the screens may be opened from outside: they stand, and no lock covers them. */
export const useIsEntranceOpen = () => useEntranceStore(({ isOpen }) => isOpen);

/** A navigator opens the entrance while it can take links, and closes it when it leaves. */
export function useEntrance(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return undefined;
    useEntranceStore.setState({ isOpen });
    return () => useEntranceStore.setState({ isOpen: false });
  }, [isOpen]);
}
