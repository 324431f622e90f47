/*
 * Defines the kinds of leave with their yearly days, pay bands and requirements, and looks them up
 * by id. The table is fixed when the module loads and shared by all worlds, so nothing may write
 * to an entry.
 */
import { Misuse } from '../Refusal.ts';
import { type Words, words } from '../words.ts';

export type LeaveType = {
  id: number;
  /** "annual", "sick", "maternity" and "paternity" have rules of their own in the client. */
  key: string;
  name: Words;
  /** Days a year. */
  entitlement: number;
  gender?: 'male' | 'female';
  isReasonRequired: boolean;
  isAttachmentRequired: boolean;
  isSehaIdRequired: boolean;
  /** Percentages of the pay, each for a number of days, in this order. */
  payRates: { rate: number; days: number }[];
};

/**
 * Fills in the plain case: nothing is required and the whole entitlement is at full pay. `more` is
 * spread last, so payRates given there replace the single band. The bands in the table add up to
 * the entitlement, as 30 + 60 + 30 = 120 for sick leave.
 */
const type = (
  id: number,
  key: string,
  name: [en: string, ar: string],
  entitlement: number,
  more: Partial<LeaveType> = {},
): LeaveType => ({
  id,
  key,
  name: words(...name),
  entitlement,
  isReasonRequired: false,
  isAttachmentRequired: false,
  isSehaIdRequired: false,
  payRates: [{ rate: 100, days: entitlement }],
  ...more,
});

/** What Saudi labour law and a friendly employer grant. */
export const LEAVE_TYPES: readonly LeaveType[] = [
  type(14, 'annual', ['Annual', 'سنوية'], 30),
  type(2, 'sick', ['Sick', 'مرضية'], 120, {
    payRates: [
      { rate: 100, days: 30 },
      { rate: 75, days: 60 },
      { rate: 0, days: 30 },
    ],
  }),
  type(3, 'unpaid', ['Unpaid', 'بدون راتب'], 20, {
    isReasonRequired: true,
    payRates: [{ rate: 0, days: 20 }],
  }),
  type(4, 'marriage', ['Marriage', 'زواج'], 5, { isAttachmentRequired: true }),
  type(5, 'bereavement', ['Bereavement', 'وفاة'], 5),
  type(6, 'maternity', ['Maternity', 'أمومة'], 84, { gender: 'female' }),
  type(7, 'paternity', ['Paternity', 'أبوة'], 3, { gender: 'male' }),
  type(8, 'exam', ['Examination', 'اختبارات'], 10, { isAttachmentRequired: true }),
  type(
    9,
    'accompanying',
    ['Accompanying a patient to treatment abroad', 'مرافقة مريض للعلاج خارج المملكة'],
    15,
  ),
];

/**
 * Throws instead of returning undefined, so callers can read the type without a check of their
 * own.
 */
export function getLeaveType(id: number): LeaveType {
  const type = LEAVE_TYPES.find((candidate) => candidate.id === id);
  if (!type) throw new Misuse(`No leave type ${id}`);
  return type;
}

/**
 * Looked up while the module loads, so it must come after the table; without an entry 14 the
 * import itself would fail.
 */
export const ANNUAL = getLeaveType(14);

/** "Annual leave" */
export function getLeaveLabel(typeId: number) {
  const { name } = getLeaveType(typeId);
  return words(`${name.en} leave`, `إجازة ${name.ar}`);
}
