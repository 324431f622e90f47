import { useEffect, useId } from 'react';
import { create } from 'zustand';

type Entrance = {
  /** The navigator that takes links. */
  openedBy?: string;
};

const useEntranceStore = create<Entrance>(() => ({}));

/** Whether the screens may be opened from outside: they stand, and no lock covers them. */
export const useIsEntranceOpen = () => useEntranceStore(({ openedBy }) => openedBy !== undefined);

/** A navigator opens the entrance while it can take links, and closes it when it leaves. */
export function useEntrance(isOpen: boolean): void {
  const id = useId();
  useEffect(() => {
    if (!isOpen) return;
    useEntranceStore.setState({ openedBy: id });
    return () => useEntranceStore.setState({ openedBy: undefined });
  }, [isOpen, id]);
}
