import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { whenPersonLeaves } from '@/core/session/forgetPerson';
import { jsonStateStorage } from '@/core/storage/jsonStateStorage';

type Heights = {
  /** Depends on where the person may punch. */
  attendance?: number;
  /** Only of somebody who is on leave. */
  resumeWork?: number;
  /** Of the highest announcement so far. */
  announcement?: number;
};

/**
 * How high home's cards were last. What that depends on the next start learns late: until then their
 * place is kept, so that nothing below it moves.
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
