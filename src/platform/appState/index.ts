/*
 * Reports the phone's app state, both on request and on change, in the three statuses of the
 * contract.
 */
import { AppState } from 'react-native';
import type { AppStateFacility, AppStateStatus } from './contract';

/**
 * Anything else, including null before the state is known, counts as `inactive`.
 */
const toStatus = (status: string | null | undefined): AppStateStatus =>
  status === 'active' || status === 'background' ? status : 'inactive';

export const appState: AppStateFacility = {
  get current() {
    return toStatus(AppState.currentState);
  },
  subscribe: (listener) => {
    const subscription = AppState.addEventListener('change', (status) =>
      listener(toStatus(status)),
    );
    return () => subscription.remove();
  },
};
