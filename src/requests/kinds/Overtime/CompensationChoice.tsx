import { Badge } from '@/design-system/Badge/Badge';
import { useTranslation } from '@/i18n/useTranslation';
import { RadioButton } from '../../form/RadioButton';
import type { Compensation } from './OvertimeValues';

type Props = {
  chosen: Compensation | '';
  /** What the company gives for overtime. */
  offers: readonly Compensation[];
  /** Told also of the one that is chosen: whoever decides may confirm it. */
  onChoose: (compensation: Compensation) => void;
  isDisabled: boolean;
  /** What the employee has chosen. */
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

/** Money or days off. */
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
