/*
 * Holds the switch between the two generations of screens, on by default, and saves it through
 * `jsonStateStorage` under 'redesign-switch'.
 */
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { jsonStateStorage } from './jsonStateStorage';

type RedesignState = {
  /** Shows the second generation of screens, where both exist. */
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
      // Only the flag is saved; the setter is a function, which JSON can't represent.
      partialize: ({ isRedesignEnabled }) => ({ isRedesignEnabled }),
    },
  ),
);
