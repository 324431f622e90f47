import { useEffect } from 'react';
import { create } from 'zustand';

const useEntranceStore = create(() => ({ isOpen: false }));

/** Whether a link may open a screen now: a navigator is mounted and the client isn't locked. */
export const useIsEntranceOpen = () => useEntranceStore(({ isOpen }) => isOpen);

/** Called by a navigator to say that it is mounted and can open links. */
export function useEntrance(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return undefined;
    useEntranceStore.setState({ isOpen });
    return () => useEntranceStore.setState({ isOpen: false });
  }, [isOpen]);
}
