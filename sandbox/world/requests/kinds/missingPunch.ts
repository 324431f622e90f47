import { addPunch, workDay } from '../../attendance.ts';
import { type CorrectionFacts, correctionRecord } from '../../attendanceRequests/corrections.ts';
import { findShift } from '../../attendanceRequests/excuses.ts';
import { getPerson } from '../../people.ts';
import { words } from '../../words.ts';
import { defineKind } from '../RequestKind.ts';

/** Approved times replace those that the clock recorded. */
export const missingPunch = defineKind<CorrectionFacts>({
  type: 'MissingPunchRequest',
  name: words('Punch correction', 'تصحيح بصمة'),
  period: ({ facts }) => ({ from: facts.date, to: facts.date }),
  record: correctionRecord,
  onApproved: (world, { personId, facts }) => {
    const person = getPerson(world, personId);
    const workday = workDay(world, person, facts.date);
    const shift = findShift(world, person, facts.date, facts.shiftId);
    for (const type of ['in', 'out'] as const) {
      const at = facts[type];
      if (at !== null) addPunch(world, workday, shift, type, at, 'correction_punch_request');
    }
  },
});
