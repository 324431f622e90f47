import { useGreetingTime } from '@/core/clock/greetingTimeClock';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useTranslation } from '@/i18n/useTranslation';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import { getGreetingLabel } from './getGreetingLabel';

export function useGreeting(): string {
  const { t } = useTranslation();
  const now = useGreetingTime();
  const employee = useCurrentUser();
  const name = (isLocaleIsAR() && employee?.first_name_ar) || employee?.first_name || '';
  return getGreetingLabel(name, t, employee, now);
}
