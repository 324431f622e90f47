/*
 * Shows the fields for a visa: its type, its duration in months and the day before which it is
 * needed. The values belong to the caller, and changes go back through `set` as partial objects.
 * The type decides which durations are offered, so it has to be chosen first.
 */
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { DayField } from './DayField';
import type { VisaValues } from './visaValues';

/** Possible durations of a visa in months. */
const PERIODS = { Single: [2, 3, 4, 5, 6], Multiple: [3, 4, 5, 6] };

type Props = { visa: VisaValues; set: (changes: Partial<VisaValues>) => void };

export function VisaFields({ visa: { visaType, visaPeriod, visaNeededBefore }, set }: Props) {
  const { t } = useTranslation();
  // `as const` keeps the literal types, so that a chosen value fits `visaType` and can be a key of
  // `PERIODS`.
  const types = [
    { label: t('common.exit_reentry_visa.single'), value: 'Single' as const },
    { label: t('common.exit_reentry_visa.multiple'), value: 'Multiple' as const },
  ];
  // Takes numbers from `PERIODS` and the stored text alike: 3 and '3' both give the value '3'.
  const toPeriod = (months: number | string) => ({
    label: `${months} ${t('months')}`,
    value: String(months),
  });
  // Choosing a type clears the period, since 2 months exist for `Single` but not for `Multiple`.
  return (
    <>
      <DropDownModal
        label={t('visa_type')}
        placeholder={t('select_visa_type')}
        iconLeft={drawings.type}
        items={types}
        value={types.find(({ value }) => value === visaType)}
        onChange={({ value }) => set({ visaType: value, visaPeriod: '' })}
      />
      <DropDownModal
        label={t('visaPeriod')}
        placeholder={t('select_visa_period')}
        iconLeft={drawings.timer}
        disabled={!visaType}
        items={visaType ? PERIODS[visaType].map(toPeriod) : []}
        value={visaPeriod ? toPeriod(visaPeriod) : null}
        onChange={({ value }) => set({ visaPeriod: value })}
      />
      <DayField
        label="neededBefore"
        day={visaNeededBefore}
        onChange={(day) => set({ visaNeededBefore: day })}
      />
    </>
  );
}
