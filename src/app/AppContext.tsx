import { type ReactNode, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useAppSelector } from '@/core/store/useAppSelector';
import { type AnalyticsClient, startAnalytics } from '@/core/telemetry/analytics';
import { rollbar } from '@/core/telemetry/rollbar';
import { Context } from '@/design-system/palette/appThemeContext';
import { KELVO } from '@/design-system/palette/KELVO';
import { lifecycle } from '@/platform/lifecycle';
import { waitForOpening } from './launch/openClient';
import { SplashScreen } from './splash/SplashScreen';

/**
 * Sets the signed-in person in error reports, and creates the analytics client for the first one.
 */
function useAnalyticsClient() {
  const employeeId = useAppSelector(({ authUser }) => authUser.employee?.id);
  const [mixPanel, setMixPanel] = useState<AnalyticsClient | null>(null);
  useEffect(() => {
    if (employeeId === undefined) return;
    rollbar.setPerson(String(employeeId));
    setMixPanel(startAnalytics());
  }, [employeeId]);
  return mixPanel;
}

/**
 * In milliseconds. A start that takes less goes straight from the system's splash to the first
 * screen.
 */
const PATIENCE = 300;

/** Shows the splash until the client has started, and its children after that. */
export function AppContext({ children }: { children: ReactNode }) {
  const mixPanel = useAnalyticsClient();
  const [phase, setPhase] = useState<'starting' | 'slow' | 'open'>('starting');
  useEffect(() => {
    const timer = setTimeout(() => setPhase('slow'), PATIENCE);
    void waitForOpening().then(() => {
      clearTimeout(timer);
      setPhase('open');
    });
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (phase !== 'starting') void lifecycle.hideBootSplash();
  }, [phase]);
  return (
    <Context value={{ theme: KELVO, mixPanel }}>
      {phase !== 'open' && <StatusBar hidden />}
      {phase === 'slow' && <SplashScreen />}
      {phase === 'open' && children}
    </Context>
  );
}
