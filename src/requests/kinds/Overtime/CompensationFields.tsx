import { Separator } from '@/design-system/Separator/Separator';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { CompensationChoice } from './CompensationChoice';
import type { Compensation, OvertimeValues } from './OvertimeValues';
import { RateField } from './RateField';
import { TotalRow } from './TotalRow';

type Props = {
  overtime: OvertimeValues;
  /** The kinds of compensation that the company allows. */
  offers: readonly Compensation[];
  /** Not called for the option that is already chosen. */
  onChoose: (compensation: Compensation) => void;
  isChoiceDisabled: boolean;
  /** The employee's choice, which is marked as such. */
  preferred?: string | null;
  /** False once an approver has changed the employee's choice. */
  isPreferenceKept?: boolean;
  setRate: (rate: string) => void;
  canEditRate: boolean;
  /** Undefined until it is known. */
  reward?: {
    hour_rate?: number | string | null;
    total_cost_of_hours?: number | string | null;
    currency?: { code?: string | null } | null;
  };
  isAwaited: boolean;
};

/** Kind of compensation, rate and total. */
export function CompensationFields({
  overtime: { compensation, rate },
  offers,
  onChoose,
  isChoiceDisabled,
  preferred,
  isPreferenceKept = true,
  setRate,
  canEditRate,
  reward,
  isAwaited,
}: Props) {
  const { t } = useTranslation();
  return (
    <FormSection title={t('be.letter_templates.compensation')}>
      {isPreferenceKept ? (
        <Typography variant="bodySmall" appearance="secondary">
          {t('label.modal.compensation.employee_preference')}
        </Typography>
      ) : null}
      <CompensationChoice
        chosen={compensation}
        offers={offers}
        onChoose={(next) => next !== compensation && onChoose(next)}
        isDisabled={isChoiceDisabled}
        preferred={preferred}
      />
      <RateField
        // Another compensation has a rate of its own.
        key={compensation}
        rate={rate}
        shownRate={compensation ? reward?.hour_rate : undefined}
        onChange={canEditRate && compensation ? setRate : undefined}
      />
      <Separator />
      {isAwaited ? (
        <Skeleton borderRadius="l" style={{ height: 32 }} />
      ) : (
        <TotalRow
          isTimeOff={compensation === 'time_off_in_lieu'}
          total={compensation ? reward?.total_cost_of_hours : undefined}
          currencyCode={reward?.currency?.code}
        />
      )}
    </FormSection>
  );
}
