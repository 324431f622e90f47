import { READY_FOR_REVIEW } from '@/data/onboarding/OnboardingTemplate';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useTranslation } from '@/i18n/useTranslation';

export function useNewHire() {
  const { locale } = useTranslation();
  const employee = useCurrentUser();
  const name = locale === 'ar' ? employee?.full_name_ar : employee?.full_name_en;
  return {
    name: name ?? '',
    isInReview: employee?.onboarding_employee_status === READY_FOR_REVIEW,
  };
}
