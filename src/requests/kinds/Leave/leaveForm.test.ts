/*
 * Checks the leave form's mapping in both directions, and the order in which missing values are
 * reported. A returned leave goes through `takeOver`, `findFault` and `getBody` and must come out
 * with the same content, in the shape that the service accepts.
 */
import { expect, test } from 'vitest';
import { getAttachmentPayloads, toKeptAttachments } from '../../form/attachmentPayloads';
import { EMPTY_LEAVE, type LeaveValues } from './LeaveValues';
import { leaveForm } from './leaveForm';

const annual = { id: 14, leave_type: 'annual', category: 'Annual' };
/**
 * A complete leave without faults, from which the cases below each change something.
 */
const leave: LeaveValues = {
  ...EMPTY_LEAVE,
  type: annual,
  mode: 'range',
  from: '2026-03-16',
  to: '2026-03-18',
};
/**
 * Values that `takeOver` doesn't supply, because they don't belong to the leave alone.
 */
const shared = { reason: '', kept: null, picked: [] };

/**
 * Has every optional part switched on except the half day, so a field lost on the way shows up in
 * the comparison.
 */
const returned = {
  id: 7,
  leave_type: annual,
  from: '2026-03-16',
  to: '2026-03-18',
  half_day_leave: null,
  toil_balance_deduction_enabled: true,
  is_require_vacation_salary: true,
  require_ticket: true,
  ticket_info: { family_details: [{ id: 3, name: 'Noor' }] },
  is_re_entry_exit: true,
  exit_reentry_info: { entry_type: 'Single', period: 3, apply_date: '2026-03-12' },
  // The service sends a text or a number.
  seha_id: 42,
  attachments: [{ id: 5, name: 'plan.pdf', url: 'https://files/5' }],
};

test('a returned leave is filed again as it was', () => {
  // The order matters: the empty values fill what `takeOver` leaves out, and must not overwrite
  // what it returns.
  const values = { ...EMPTY_LEAVE, ...leaveForm.takeOver(returned), ...shared };
  const attachments = getAttachmentPayloads(toKeptAttachments(returned), []);
  expect(leaveForm.findFault?.(values)).toBeUndefined();
  // `toEqual` ignores keys that are undefined, so the unset half day, pregnancy, archive and
  // reason aren't listed. On the way the period 3 becomes "3", the Seha ID 42 becomes "42", and
  // the visa date is written out.
  expect(leaveForm.getBody(values, attachments)).toEqual({
    leave_request: {
      leave_type_id: 14,
      from: '2026-03-16',
      to: '2026-03-18',
      toil_balance_deduction_enabled: true,
      is_require_vacation_salary: true,
      is_re_entry_exit: true,
      exit_reentry_info_attributes: {
        entry_type: 'Single',
        period: '3',
        apply_date: '12 March, 2026',
        include_user: false,
      },
      require_ticket: true,
      require_flight_ticket: true,
      flight_ticket_request: null,
      ticket_info_attributes: { include_user: false, family_detail_ids: [3] },
      seha_id: '42',
      attachments: [{ id: 5, data: 'https://files/5', filename: 'plan.pdf' }],
    },
  });
});

test('an edited half-day leave has no half selected and no ticket', () => {
  // The ticket is still requested in this record, so `wantsTicket` is false only because of the
  // half day.
  const half = { ...returned, half_day_leave: { time: 'first_half' } };
  expect(leaveForm.takeOver(half)).toMatchObject({ mode: 'half', wantsTicket: false });
});

/**
 * Lacks the date by which the visa is needed, which is the last value to be checked.
 */
const visa = { wantsVisa: true, visaType: 'Multiple', visaPeriod: '3' } as const;
// The rows follow the order of the checks: type, period, visa. `{ mode: 'half' }` keeps the day
// from `leave` but has no half, so the time is asked for. The last row completes the visa and
// expects no fault.
test.each([
  [{ type: null }, 'kindly_select_leave_type'],
  [{ mode: 'half', from: '' }, 'kindly_select_on_what_day'],
  [{ mode: 'half' }, 'kindly_select_on_what_time'],
  [{ from: '' }, 'kindly_select_from_date'],
  [{ to: '' }, 'kindly_select_end_date'],
  [{ ...visa, visaType: null }, 'Kindly_select_entry_type'],
  [{ ...visa, visaPeriod: '' }, 'Kindly_select_visa_period'],
  [visa, 'Kindlyـselectـvisaـapplyـdate'],
  [{ ...visa, visaNeededBefore: '2026-03-12' }, undefined],
] as const)('%o is kept back: %s', (changes, fault) => {
  expect(leaveForm.findFault?.({ ...leave, ...shared, ...changes })).toBe(fault);
});
