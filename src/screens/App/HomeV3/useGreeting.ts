import { useState } from 'react';
import { useGreetingTime } from '@/core/clock/greetingTimeClock';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useTranslation } from '@/i18n/useTranslation';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import { getGreetingLabel } from './getGreetingLabel';
import { useIsTrackerActive } from './TimeTracker/useIsTrackerActive';

/**
 * The time for which the greeting is shown. It changes only while home is not visible, because a
 * greeting with another number of lines would move the page.
 */
function useUnseenGreetingTime() {
  const isSeen = useIsTrackerActive();
  const now = useGreetingTime();
  const [shown, setShown] = useState({ isSeen, now });
  if (shown.isSeen !== isSeen || (!isSeen && shown.now !== now)) setShown({ isSeen, now });
  return shown.now;
}

export function useGreeting(): string {
  const { t } = useTranslation();
  const now = useUnseenGreetingTime();
  const employee = useCurrentUser();
  const name = (isLocaleIsAR() && employee?.first_name_ar) || employee?.first_name || '';
  return getGreetingLabel(name, t, employee, now);
}
