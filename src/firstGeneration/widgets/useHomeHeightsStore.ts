import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { whenPersonLeaves } from '@/core/session/forgetPerson';
import { jsonStateStorage } from '@/core/storage/jsonStateStorage';

type Heights = {
  /** Depends on the places where the employee may punch. */
  attendance?: number;
  /** Only set while the employee is on leave. */
  resumeWork?: number;
  /** The height of the highest announcement so far. */
  announcement?: number;
};

/**
 * The last heights of the cards on home. They depend on data that loads after the start; until then
 * each card's place has its last height, so that nothing below it moves.
 */
export const useHomeHeightsStore = create<Heights>()(
  persist(() => ({}), {
    name: 'home-heights',
    storage: createJSONStorage(() => jsonStateStorage),
  }),
);

whenPersonLeaves(() => {
  useHomeHeightsStore.setState({}, true);
});
