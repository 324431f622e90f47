import { READY_FOR_REVIEW } from '@/data/onboarding/OnboardingTemplate';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useTranslation } from '@/i18n/useTranslation';

export function useNewHire() {
  const { locale } = useTranslation();
  const employee = useCurrentUser();
  const { full_name_ar: arabic, full_name_en: english } = employee ?? {};
  // Many people have no Arabic name yet: the form asks for it.
  const name = locale === 'ar' ? arabic || english : english || arabic;
  return {
    name: name ?? '',
    isInReview: employee?.onboarding_employee_status === READY_FOR_REVIEW,
  };
}
