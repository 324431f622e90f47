/*
 * Defines the request to correct the times at which somebody clocked in or out. `read` finds the
 * work day through the id of the attendance record and turns the submitted times into facts for
 * that day. On approval, the day and shift are looked up again from those facts, and a punch is
 * added for each time given.
 */
import { z } from 'zod';
import { addPunch, findShift, findWorkDay, workDay } from '../../attendance.ts';
import {
  CORRECTION_REASONS,
  type CorrectionFacts,
  correctionRecord,
  readPunchTime,
} from '../../attendanceRequests/corrections.ts';
import { getPerson } from '../../people.ts';
import { notFound } from '../../Refusal.ts';
import { spanOf } from '../../schedule.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';

/** Approved times replace those that the clock recorded. */
export const missingPunch = defineKind<CorrectionFacts>({
  type: 'MissingPunchRequest',
  name: words('Punch correction', 'تصحيح بصمة'),
  form: defineForm({
    address: '/attendance/employees/:id/missing_punch_requests',
    root: 'missing_punch_request',
    fields: z.object({
      reason: z.enum(CORRECTION_REASONS),
      justification: z.string().nullish(),
      attendance_record_id: z.coerce.number(),
      in_time: z.string().nullish(),
      out_time: z.string().nullish(),
      in_time_log_id: z.coerce.number().nullish(),
      out_time_log_id: z.coerce.number().nullish(),
      employee_shift_id: z.coerce.number().optional(),
    }),
    // The form names a record rather than a date, so an unknown record ends in `notFound`. The
    // shift is optional: without a match, `shift` is undefined and the time in is read without the
    // start of the shift's span. The time out never gets that third argument.
    read: (world, _, form) => {
      const { day, shifts } = findWorkDay(world, form.attendance_record_id) ?? notFound();
      const shift = shifts.find(({ id }) => id === form.employee_shift_id);
      return {
        date: day,
        shiftId: form.employee_shift_id ?? null,
        in: readPunchTime(form.in_time, day, shift && spanOf(shift.plan).inFrom),
        out: readPunchTime(form.out_time, day),
        punchIds: { in: form.in_time_log_id, out: form.out_time_log_id },
        justification: form.justification ?? null,
      };
    },
  }),
  // A correction concerns a single day, so both ends are the same.
  period: ({ facts }) => ({ from: facts.date, to: facts.date }),
  record: correctionRecord,
  listed: ['date', 'in_time', 'out_time'],
  onApproved: (world, { personId, facts }) => {
    const person = getPerson(world, personId);
    const workday = workDay(world, person, facts.date);
    const shift = findShift(world, person, facts.date, facts.shiftId);
    // A time that is null was not part of the correction and adds no punch, so correcting only the
    // time out adds nothing for the time in.
    for (const type of ['in', 'out'] as const) {
      const at = facts[type];
      if (at !== null) addPunch(world, workday, shift, type, at, 'correction_punch_request');
    }
  },
});
