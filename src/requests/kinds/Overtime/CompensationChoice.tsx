import { Badge } from '@/design-system/Badge/Badge';
import { useTranslation } from '@/i18n/useTranslation';
import { RadioButton } from '../../form/RadioButton';
import type { Compensation } from './OvertimeValues';

type Props = {
  chosen: Compensation | '';
  /** The kinds of compensation that the company allows. */
  offers: readonly Compensation[];
  /** Also called for the option that is already chosen, so that an approver can confirm it. */
  onChoose: (compensation: Compensation) => void;
  isDisabled: boolean;
  /** The employee's choice, which is marked as such. */
  preferred?: string | null;
};

const TEXTS = {
  paid_overtime: {
    text: 'label.transaction_type.overtime',
    description: 'label.organization_policy_overtime_description',
  },
  time_off_in_lieu: {
    text: 'label.field.time_off_in_lieu',
    description: 'label.organization_policy_toil_description',
  },
} as const;

/** The choice between paid overtime and time off in lieu. */
export function CompensationChoice({ chosen, offers, onChoose, isDisabled, preferred }: Props) {
  const { t } = useTranslation();
  return (
    <RadioButton
      label={t('be.letter_templates.compensation')}
      items={offers.map((key) => ({
        key,
        text: t(TEXTS[key].text),
        description: t(TEXTS[key].description),
        disabled: isDisabled,
        mark:
          key === preferred ? (
            <Badge appearance="success" text={t('label.modal.employee_preference')} />
          ) : null,
      }))}
      selected={chosen || undefined}
      onSelect={onChoose}
    />
  );
}
