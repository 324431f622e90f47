/*
 * Lets the user choose the type of leave and then its dates. The offers decide which types are
 * listed and whether the chosen one has modes. With modes, the user picks between a half day and a
 * range, and the matching date fields follow; without them, the period is asked for directly.
 * Changes of type and mode pass through `chooseType` and `chooseMode` before they reach `set`, so
 * those rules decide which values change together.
 */
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { getListContent } from '@/components/fields/LookupField/getListContent';
import { WarningBanner } from '@/components/messages/WarningBanner/WarningBanner';
import { Separator } from '@/design-system/Separator/Separator';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight, keepSign } from '@/utils/keepLeftToRight';
import { roundDays } from '@/utils/roundDays';
import type { DayAnswer } from '../../form/useDayRecord';
import { HalfDay } from './HalfDay';
import type { LeaveFieldsProps } from './LeaveFieldsProps';
import { LeavePeriod } from './LeavePeriod';
import { chooseMode, chooseType, getAnnualDays, hasModes, isAnnual } from './leaveRules';
import { RadioButtonHorizontalList } from './RadioButtonHorizontalList';
import type { useLeaveOffers } from './useLeaveOffers';

type Props = LeaveFieldsProps & { offers: ReturnType<typeof useLeaveOffers>; day: DayAnswer };

/** Type and dates of the leave. */
export function LeaveBasics({ leave, set, offers, day }: Props) {
  const { t } = useTranslation();
  // Flattens each offer into one item for the list. `??` falls back to the type's own setting only
  // if the offer has null or undefined: an offer with false and a type with true give false.
  const types = offers.leaves.map(({ leave_type, leaves_pending, is_seha_id_required }) => ({
    ...leave_type,
    label: leave_type.name_i18n,
    is_seha_id_required: !!(is_seha_id_required ?? leave_type.is_seha_id_required),
    balance: keepSign(t('label.count_of_days', { count: roundDays(leaves_pending) })),
  }));
  // The stored type has no `balance`, so the fallback for `value` below needs a cast to this type.
  type Option = (typeof types)[number];
  const annualDays = getAnnualDays(offers);
  // The type is looked up by its id to show the name from the present list. `balance` is a text
  // for the list and is taken off before the type is stored. The warning also appears at exactly 0
  // days, not just below.
  return (
    <>
      <DropDownModal
        label={t('leave_type')}
        placeholder={t('selectLeaveType')}
        items={types}
        itemValue="id"
        itemLabel="label"
        itemOptionLabel="balance"
        listContent={getListContent(offers.types)}
        // A draft or an edited leave may have its name in another language.
        value={types.find(({ id }) => id === leave.type?.id) ?? (leave.type as Option | null)}
        onChange={({ balance, ...type }) => set(chooseType(leave, type))}
      />
      {isAnnual(leave) && annualDays <= 0 ? (
        <WarningBanner
          text={t('label.employee_negative_balance', {
            // In an Arabic text, the minus sign would move behind the number.
            count: keepLeftToRight(String(annualDays)),
          })}
        />
      ) : null}
      {hasModes(leave, offers) ? (
        <>
          <Modes leave={leave} set={set} />
          <Separator />
          {leave.mode === 'half' ? (
            <HalfDay leave={leave} set={set} day={day} />
          ) : (
            <LeavePeriod
              leave={leave}
              set={set}
              startLabel={t('label.leave_starts_on')}
              endLabel={t('label.leaved_ends_on')}
            />
          )}
        </>
      ) : (
        <LeavePeriod leave={leave} set={set} startLabel={t('start')} endLabel={t('end')} />
      )}
    </>
  );
}

function Modes({ leave, set }: LeaveFieldsProps) {
  const { t } = useTranslation();
  // `as const` keeps the keys as the literal types 'half' and 'range', which `leave.mode` is
  // compared with; plain strings would lose that check.
  const modes = [
    { key: 'half', text: t('half_day_leave'), subTitle: t('from_annual_balance') },
    { key: 'range', text: t('select_a_range'), subTitle: t('for_a_Day_or_more_leave') },
  ] as const;
  return (
    <RadioButtonHorizontalList
      items={modes}
      selected={modes.find(({ key }) => key === leave.mode)}
      onSelect={({ key }) => set(chooseMode(leave, key))}
    />
  );
}
