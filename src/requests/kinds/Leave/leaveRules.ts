import type { QueryParams } from '@/core/http/encodeQuery';
import type { ApplicableLeave, ToilBalance } from '@/data/requests/leave/ApplicableLeave';
import type { LeaveDetails, LeaveTypeRecord } from '@/data/requests/leave/LeaveDetails';
import { LeaveTypeEnum } from '@/data/requests/leave/LeaveTypeEnum';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { countDays } from '@/utils/countDays';
import { roundDays } from '@/utils/roundDays';
import { isUpdatable } from '../../form/isUpdatable';
import type { LeaveValues } from './LeaveValues';

/** What the company grants to the employee whom the leave is for. */
export type LeaveOffers = {
  leaves: readonly ApplicableLeave[];
  toil: ToilBalance | null;
  allowsHalfDays: boolean;
};

/** Id of the standard annual leave, the only type that keeps the chosen mode. */
const ORDINARY_ANNUAL_ID = 14;

export const isOfKind = (
  type: LeaveTypeRecord | null | undefined,
  kind: (typeof LeaveTypeEnum)[keyof typeof LeaveTypeEnum],
) => type?.leave_type === kind;

export const isAnnual = ({ type }: Pick<LeaveValues, 'type'>) =>
  isOfKind(type, LeaveTypeEnum.Annual);
export const isSick = ({ type }: Pick<LeaveValues, 'type'>) => isOfKind(type, LeaveTypeEnum.Sick);

export const isAnnualRequest = (request: RequestDetails | undefined) =>
  (request as LeaveDetails)?.leave_type?.category?.toLowerCase() === LeaveTypeEnum.Annual;

/** Whether the employee can choose between half a day and whole days. */
export const hasModes = (leave: LeaveValues, { allowsHalfDays }: LeaveOffers) =>
  isAnnual(leave) && allowsHalfDays;

const findAnnual = ({ leaves }: LeaveOffers) =>
  leaves.find(({ leave_type }) => isOfKind(leave_type, LeaveTypeEnum.Annual));

/** Days that an annual leave may take, time off in lieu included. */
export const getAnnualDays = (offers: LeaveOffers) =>
  roundDays((findAnnual(offers)?.leaves_pending ?? 0) + (offers.toil?.toil_available_balance ?? 0));

/** The booked time off in lieu contains that of the leave that is being changed. */
export function withoutOwnToil<Offers extends LeaveOffers>(
  offers: Offers,
  request: RequestDetails | undefined,
): Offers {
  const { toil } = offers;
  const leave = isUpdatable(request) ? (request as LeaveDetails) : undefined;
  if (!toil || !leave?.toil_balance_deduction_enabled) return offers;
  const own = Number(leave.total_toil_deducted_and_reserved_balance) || 0;
  const booked = Math.max(0, roundDays((toil.booked_toil_balance ?? 0) - own));
  return { ...offers, toil: { ...toil, booked_toil_balance: booked } };
}

export function isToilOffered(leave: LeaveValues, offers: LeaveOffers): boolean {
  const { toil_available_balance: available = 0, booked_toil_balance: booked = 0 } =
    offers.toil ?? {};
  return isAnnual(leave) && !!findAnnual(offers) && available > 0 && booked < available;
}

/** Whether time off in lieu surely takes all days of a leave whose dates are known. */
export function isToilEnough({ mode, from, to }: LeaveValues, { toil }: LeaveOffers): boolean {
  const days = mode === 'half' ? 0.5 : countDays(from, to) + 1;
  return days <= (toil?.toil_available_balance ?? 0) - (toil?.booked_toil_balance ?? 0);
}

export function isSehaIdRequired({ type }: LeaveValues, { leaves }: LeaveOffers): boolean {
  const entry = leaves.find(({ leave_type }) => leave_type.id === type?.id);
  return !!(
    entry?.is_seha_id_required ??
    entry?.leave_type.is_seha_id_required ??
    type?.is_seha_id_required
  );
}

/** Another type or mode clears the dates. */
const NO_DATES = { from: '', to: '', half: null } as const;

const keepTicket = ({ wantsTicket }: LeaveValues, mode: LeaveValues['mode'], hasModes: boolean) =>
  wantsTicket && !(hasModes && mode === 'half');

export function chooseType(leave: LeaveValues, type: LeaveTypeRecord): Partial<LeaveValues> {
  const isOrdinary = type.id === ORDINARY_ANNUAL_ID;
  // The first type keeps the dates, and half a day has no field for the last one.
  const isRange = !leave.type && isAnnual({ type }) && !!leave.to && leave.to !== leave.from;
  const mode = isRange ? 'range' : isOrdinary ? leave.mode : 'half';
  return {
    // The day may come from the calendar.
    ...(leave.type && NO_DATES),
    type,
    mode,
    sehaId: '',
    usesToilFirst: leave.usesToilFirst && isAnnual({ type }),
    wantsTicket: keepTicket(leave, mode, isOrdinary || isAnnual({ type })),
  };
}

export const chooseMode = (
  leave: LeaveValues,
  mode: LeaveValues['mode'],
): Partial<LeaveValues> => ({
  ...NO_DATES,
  mode,
  wantsTicket: keepTicket(leave, mode, isAnnual(leave)),
});

/** Removes values for which the form has no field at the moment. */
export const getFiledLeave = (
  leave: LeaveValues,
  offers: LeaveOffers,
  hasSehaId: boolean,
): LeaveValues => {
  const mode = hasModes(leave, offers) ? leave.mode : 'range';
  return {
    ...leave,
    mode,
    to: mode === 'half' ? '' : leave.to,
    usesToilFirst: leave.usesToilFirst && isToilOffered(leave, offers),
    sehaId: hasSehaId ? leave.sehaId.trim() : '',
  };
};

/** Parameters for the preview of a leave; undefined while type or dates are missing. */
export function getPreviewQuestion(filed: LeaveValues): QueryParams | undefined {
  const { type, from, to, mode, half } = filed;
  const period = mode === 'half' ? half && { half_day_leave: { time: half } } : to && { to };
  if (!type || !from || !period) return undefined;
  return {
    leave_request: {
      from,
      leave_type_id: type.id,
      ...(filed.usesToilFirst && { toil_balance_deduction_enabled: true }),
      ...(filed.isPregnancy && { is_pregnancy_leave: true }),
      ...period,
    },
  };
}
