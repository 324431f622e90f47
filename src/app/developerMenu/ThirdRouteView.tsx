/*
 * Carries out the switch to another environment: store the name, log out, apply the settings,
 * close the overlay, empty the developer records and restart.
 */
import { useState } from 'react';
import { applyDeveloperEnvironment } from '@/core/config/developerEnvironment';
import { clearNetworkRequests } from '@/core/http/capturedRequests';
import { jLogger } from '@/core/logging/jLogger';
import { getStorage } from '@/core/storage/getStorage';
import type { EnvironmentValues } from '@/core/storage/Storage';
import { logOut } from '@/data/session/logOut';
import { store } from '@/data/store';
import { direction } from '@/platform/direction';
import { clearConsoleLines } from './consoleLines';
import { SwitchEnv } from './SwitchEnv';

/**
 * Both delays count from the same moment, so the records are emptied about 900 ms before the
 * restart.
 */
const CLEARING_MS = 100;
const RESTART_MS = 1000;

type Props = { environmentValues: EnvironmentValues; close: () => void };

/** The session isn't valid in another environment, so it ends and the client restarts. */
export function ThirdRouteView({ environmentValues, close }: Props) {
  const [showLoader, setShowLoader] = useState(false);
  const changeEnvironment = async (name: string) => {
    getStorage().customEnv = name;
    setShowLoader(true);
    try {
      // `unwrap` turns a rejected logout into an exception. The steps after the `try` therefore
      // run only once the logout has succeeded.
      await store.dispatch(logOut()).unwrap();
    } catch (failure) {
      jLogger.debugError(failure, 'Logout error');
      return;
    }
    setShowLoader(false);
    applyDeveloperEnvironment();
    close();
    // The timers aren't tied to this component, so they still fire after `close` has unmounted it.
    setTimeout(() => {
      clearConsoleLines();
      clearNetworkRequests();
    }, CLEARING_MS);
    setTimeout(direction.restart, RESTART_MS);
  };
  return (
    <SwitchEnv
      onPress={(name) => void changeEnvironment(name)}
      showLoader={showLoader}
      environmentValues={environmentValues}
    />
  );
}
