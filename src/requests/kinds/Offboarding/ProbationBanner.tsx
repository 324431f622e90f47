/*
 * Warns that the leaving employee is still on probation, and until when. A null `name` selects the
 * text that addresses the user; undefined or an empty name still selects the text about an
 * employee, with a general label in place of the name.
 */
import { ExpenseAlertBanner } from '@/components/messages/ExpenseAlertBanner/ExpenseAlertBanner';
import { useTranslation } from '@/i18n/useTranslation';
import { formatInEnglish } from '@/utils/dateFormats';
import { isolate, keepLeftToRight, startInAppDirection } from '@/utils/keepLeftToRight';

type Props = {
  endDate: string;
  /** The name of the employee who leaves; null for the signed-in user. */
  name: string | null | undefined;
};

export function ProbationBanner({ endDate, name }: Props) {
  const { t } = useTranslation();
  // The date is formatted in English and wrapped for direction before it goes into a translation
  // that may run right to left.
  const date = keepLeftToRight(formatInEnglish(endDate, 'DD MMM, YYYY'));
  const message =
    name === null
      ? t('offboarding.offboarding_request.banner.youre_in_prabation_period', { date })
      : t(
          'offboarding.offboarding_request_for_employee.offboarding_types.banner.in_probation_period',
          { employee_name: isolate(name || t('label.employee')), date },
        );
  return <ExpenseAlertBanner status="warning" message={startInAppDirection(message)} />;
}
