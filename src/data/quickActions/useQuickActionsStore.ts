import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { jsonStateStorage } from '@/core/storage/jsonStateStorage';

type QuickActionsState = {
  /** Class names of the kinds of request that have a shortcut. */
  quickActions: readonly string[];
  setActions: (quickActions: readonly string[]) => void;
};

export const QUICK_ACTIONS_DEFAULT = ['MissingPunchRequest', 'LeaveRequest', 'OvertimeRequest'];

/** Kept when the person signs out: the next one finds the same shortcuts. */
export const useQuickActionsStore = create<QuickActionsState>()(
  persist(
    (set) => ({
      quickActions: QUICK_ACTIONS_DEFAULT,
      setActions: (quickActions) => set({ quickActions }),
    }),
    {
      name: 'quickActions',
      storage: createJSONStorage(() => jsonStateStorage),
      partialize: ({ quickActions }) => ({ quickActions }),
    },
  ),
);
