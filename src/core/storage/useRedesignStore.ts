import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { jsonStateStorage } from './jsonStateStorage';

type RedesignState = {
  /** True: the second generation of screens, wherever there are two. */
  isRedesignEnabled: boolean;
  setIsRedesignEnabled: (isRedesignEnabled: boolean) => void;
};

export const useRedesignStore = create<RedesignState>()(
  persist(
    (set) => ({
      isRedesignEnabled: true,
      setIsRedesignEnabled: (isRedesignEnabled) => set({ isRedesignEnabled }),
    }),
    {
      name: 'redesign-switch',
      storage: createJSONStorage(() => jsonStateStorage),
      partialize: ({ isRedesignEnabled }) => ({ isRedesignEnabled }),
    },
  ),
);
