import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/** Sends an analytics event of the first generation's home, with the employee's id and the time. */
export function useHomeEvent(): (name: string, facts?: object) => void {
  const { trackEvent } = useAnalytics();
  const userId = useCurrentUser((employee) => employee?.id);
  return (name, facts) =>
    void trackEvent(name, {
      userId,
      timeStamp: String(Date.now() / 1000),
      screen: 'HomeScreen',
      ...facts,
    });
}
