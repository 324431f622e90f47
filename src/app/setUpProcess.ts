/*
 * Starts the process-wide services and connects the back button and the screen hooks to the
 * navigation. The services run through attempt without being awaited, so a slow or failing one
 * doesn't hold up those after it.
 */
import { jLogger } from '@/core/logging/jLogger';
import type { LooseMove } from '@/core/navigation/createMoves';
import { navigationRef } from '@/core/navigation/navigationRef';
import { keepDraftsInBackground } from '@/core/session/drafts';
import { rollbar, startErrorReporting } from '@/core/telemetry/rollbar';
import { setUpInterceptor } from '@/data/session/setUpInterceptor';
import { store } from '@/data/store';
import { lifecycle } from '@/platform/lifecycle';
import { offerScreens } from '@/platform/testHooks/offerScreens';
import { updates } from '@/platform/updates';
import { isInUse } from './isInUse';

/** Logs a failure instead of throwing it, so that the other tasks still run. */
async function attempt(name: string, act: () => unknown): Promise<void> {
  try {
    // Awaiting inside the try catches a synchronous throw as well as a rejected promise.
    await act();
  } catch (error) {
    jLogger.error(error, name);
    void rollbar.log(name, { error });
  }
}

function goBack(): boolean {
  // True is returned only if there was a screen to go back to.
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** Starts everything that runs for as long as the client does. */
export function setUpProcess(): void {
  void attempt('Handling of refusals failed to start', () => setUpInterceptor(store));
  void attempt('Drafts are not kept in the background', keepDraftsInBackground);
  void attempt('Error reporting failed to start', startErrorReporting);
  // isInUse is handed over as a function, so its answer belongs to the moment it is called, not to
  // the start.
  void attempt('Over-the-air sync failed', () =>
    updates.sync({ minimumBackgroundSeconds: 20, isInUse }, (status) => jLogger.debug(status)),
  );
  lifecycle.onBackPress(goBack);
  offerScreens(navigationRef.navigate as LooseMove);
}
