/*
 * Derives the app's status from the page's visibility, unless the test hooks set one.
 */
import { Signal } from '../shared/Signal';
import { hooks } from '../testHooks/hooks.web';
import type { AppStateFacility, AppStateStatus } from './contract';

const read = (): AppStateStatus =>
  hooks?.report.appState ?? (globalThis.document?.hidden ? 'background' : 'active');

const changes = new Signal<[AppStateStatus]>();
let last: AppStateStatus | undefined;

function report() {
  const status = read();
  if (status === last) return;
  last = status;
  changes.emit(status);
}

export const appState: AppStateFacility = {
  get current() {
    return read();
  },
  subscribe: (listener) => {
    // The first subscriber attaches the page's listeners, which then stay for all later ones.
    // Recording the status here keeps an event that changes nothing from being reported.
    if (last === undefined) {
      last = read();
      document.addEventListener('visibilitychange', report);
      hooks?.onChange.add(report);
    }
    return changes.add(listener);
  },
};
