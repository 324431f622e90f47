/*
 * Edits the three visa answers of a leave: the type, how long it lasts and the day it is needed
 * by. The component keeps no state: each choice goes out through `set` and comes back in `leave`.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { DateView } from '../../DateView/DateView';
import { DropDownModal } from '../../DropDownModal/DropDownModal';
import { showDay, toDate, toDay } from '../formDays';
import type { LeaveFieldsProps } from './LeaveFieldsProps';

/** Months that a visa may last. */
const PERIODS = { Single: [2, 3, 4, 5, 6], Multiple: [3, 4, 5, 6] };

/**
 * 3 becomes the label "3 Months" and the value "3". The stored period is already a string, and
 * passing it through here again gives the same label as in the list.
 */
const getPeriod = (months: number | string) => ({
  label: `${months} Months`,
  value: String(months),
});

export function VisaFields({ leave, set }: LeaveFieldsProps) {
  const { t } = useTranslation();
  const { visaType, visaPeriod, visaNeededBefore } = leave;
  const types = [
    { label: t('common.exit_reentry_visa.single'), value: 'Single' as const },
    { label: t('common.exit_reentry_visa.multiple'), value: 'Multiple' as const },
  ];
  // A new type clears the period, because the lists differ: 2 months exist for `Single` but not
  // for `Multiple`. Without a type the period is disabled and has no items.
  return (
    <>
      <DropDownModal
        label={t('visa_type')}
        placeholder={t('select_visa_type')}
        items={types}
        value={types.find(({ value }) => value === visaType)}
        onChange={({ value }) => set({ visaType: value, visaPeriod: '' })}
      />
      <DropDownModal
        label={t('visaPeriod')}
        placeholder={t('select_visa_period')}
        disabled={!visaType}
        items={visaType ? PERIODS[visaType].map(getPeriod) : []}
        value={visaPeriod ? getPeriod(visaPeriod) : null}
        onChange={({ value }) => set({ visaPeriod: value })}
      />
      <DateView
        label="neededBefore"
        placeHolder={t('kindly_select_a_date')}
        selectedDate={showDay(visaNeededBefore)}
        pickerDate={toDate(visaNeededBefore)}
        onConfirmDate={(date) => set({ visaNeededBefore: toDay(date) })}
      />
    </>
  );
}
