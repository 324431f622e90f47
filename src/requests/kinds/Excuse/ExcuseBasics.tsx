/*
 * Draws the first fields of the excuse form and turns each choice into a partial update passed to
 * `set`. The component keeps no state: the selected items are looked up from `excuse`, `policy`
 * and `day` on each render. A choice can also clear values that depended on the old one, so date
 * and shift go through a shared reset. The shift field appears for a chosen type other than
 * `full_day`, and a `notice` replaces the reason field.
 */
import { DateView } from '@/components/fields/DateView/DateView';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import type { EmployeeAttendancePolicy } from '@/data/attendance/employeePolicyQuery';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { findShift, getShiftOptions } from '../../form/findShift';
import { showDay, toDate, toDay } from '../../form/formDays';
import { type Notice, NoticeCard } from '../../form/NoticeCard';
import type { ExcuseFieldsProps, ExcuseValues } from './ExcuseValues';
import { getRecordedAbsence } from './excuseRules';

type Props = ExcuseFieldsProps & {
  policy: EmployeeAttendancePolicy['data'];
  day: AttendanceDayRecord | undefined;
  isDayAwaited: boolean;
  /** Says why the day needs no excuse; takes the place of the reason field. */
  notice?: Notice;
  /** The request that is changed. */
  request?: RequestDetails;
};

type ExcuseReasonOption = { value: ExcuseValues['reasonType']; title?: string };

/**
 * Looked up with the policy's `reason_type`. The value type includes `undefined` because another
 * key finds nothing, which the caller turns into an empty list.
 */
const BY_REASON: Record<string, readonly ('personal' | 'business')[] | undefined> = {
  both: ['personal', 'business'],
  personal: ['personal'],
  business: ['business'],
};

/** Type, date, shift and reason of the excuse. */
export function ExcuseBasics({ excuse, set, policy, day, isDayAwaited, notice, request }: Props) {
  const { t } = useTranslation();
  // Until the policy is there, `types` is undefined and `reasons` is empty, so both fields still
  // draw without choices.
  const { allowed_excuse_types: types, reason_type } = policy ?? {};
  const shift = findShift(excuse, day);
  const shifts = getShiftOptions(day);
  const reasons = (BY_REASON[reason_type ?? ''] ?? []).map(
    (value): ExcuseReasonOption => ({ value, title: t(value) }),
  );
  // The stored reason stays selected even when the company no longer offers it.
  const { reason_type_i18n: title } = (request ?? {}) as { reason_type_i18n?: string };
  // Used only when the offered reasons don't contain the chosen one. For example, a changed
  // request with `business` under a policy of `personal` finds no match in `reasons` and falls
  // back to this item, titled with the text the request brought along.
  const stored = excuse.reasonType ? { value: excuse.reasonType, title } : undefined;
  // Each reason has its own limits, so minutes chosen under those of another reason are reset.
  const forNewLimits = getRecordedAbsence(excuse, shift) ? { minutes: null } : {};
  // Minutes, estimate and times belong to one day and shift, so a new date or shift clears them
  // together. The handlers spread this first and put their own value after it; the other way
  // round, `shiftId: null` would wipe the shift just picked.
  const unpicked = { shiftId: null, minutes: null, estimate: null, from: '', to: '' };
  return (
    <>
      <DropDownModal
        label={t('type')}
        placeholder={t('selectExcuseType')}
        iconLeft={drawings.type}
        items={types}
        itemValue="key"
        itemLabel="value_i18n"
        value={types?.find(({ key }) => key === excuse.type)}
        onChange={({ key }) => set({ type: key, minutes: null, estimate: null })}
      />
      <DateView
        label="date"
        placeHolder={t('EnterAdate')}
        selectedDate={showDay(excuse.date)}
        pickerDate={toDate(excuse.date)}
        // `shiftIndex` comes from the calendar and is valid only for the day pressed there.
        onConfirmDate={(date) => set({ ...unpicked, date: toDay(date), shiftIndex: 0 })}
      />
      {(shifts.length > 0 || isDayAwaited) && excuse.type && excuse.type !== 'full_day' ? (
        <DropDownModal
          label={t('shift')}
          placeholder={t('selectShift')}
          iconLeft={drawings.clock}
          items={shifts}
          itemValue="id"
          value={shifts.find(({ id }) => id === shift?.id)}
          disabled={!excuse.date || isDayAwaited}
          hideDropDownIcon={shifts.length <= 1}
          onChange={({ id }) => set({ ...unpicked, shiftId: id })}
        />
      ) : null}
      {notice ? (
        <NoticeCard {...notice} />
      ) : (
        <DropDownModal
          label={t('requests.my_requests.submit_excuse_request.excuse_request_reason')}
          placeholder={t('selectExcuseType')}
          iconLeft={drawings.needs}
          items={reasons}
          itemLabel="title"
          value={reasons.find(({ value }) => value === excuse.reasonType) ?? stored}
          onChange={({ value }) => set({ reasonType: value, ...forNewLimits })}
        />
      )}
    </>
  );
}
