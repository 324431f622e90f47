import { create, type StateCreator } from 'zustand';
import { whenPersonLeaves } from './forgetPerson';

/** A zustand store that resets when the person signs out. */
export function createPersonalStore<State>(initialize: StateCreator<State>) {
  const store = create<State>()(initialize);
  whenPersonLeaves(() => store.setState(store.getInitialState(), true));
  return store;
}
