import { type ReactNode, useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/useAppSelector';
import { type AnalyticsClient, startAnalytics } from '@/core/telemetry/analytics';
import { rollbar } from '@/core/telemetry/rollbar';
import { Context } from '@/design-system/palette/appThemeContext';
import { KELVO } from '@/design-system/palette/KELVO';
import { waitForOpening } from './launch/openClient';
import { SplashScreen } from './splash/SplashScreen';

/** Names the signed-in person in error reports; the first of them brings the analytics client. */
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

/** Shows the splash until the client can open, then what it holds. */
export function AppContext({ children }: { children: ReactNode }) {
  const mixPanel = useAnalyticsClient();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    void waitForOpening().then(() => setIsOpen(true));
  }, []);
  return (
    <Context value={{ theme: KELVO, mixPanel }}>{isOpen ? children : <SplashScreen />}</Context>
  );
}
