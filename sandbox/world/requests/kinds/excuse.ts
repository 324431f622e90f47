import { z } from 'zod';
import { dayText } from '../../../service/fields.ts';
import {
  type ExcuseFacts,
  excusedMinutes,
  excuseRecord,
  recordChanges,
} from '../../attendanceRequests/excuses.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';

export const excuse = defineKind<ExcuseFacts>({
  type: 'ExcuseRequest',
  name: words('Excuse', 'استئذان'),
  form: defineForm({
    address: '/attendance/employees/:id/excuse_requests',
    root: 'excuse_request',
    fields: z.object({
      date: dayText,
      employee_id: z.coerce.number(),
      excuse_type: z.enum(['late_arrival', 'early_departure', 'middle_of_day', 'full_day']),
      reason_type: z.enum(['personal', 'business']),
      employee_shift_id: z.coerce.number().optional(),
      excuse_time: z.string().optional(),
      from_time: z.string().default(''),
      to_time: z.string().default(''),
    }),
    read: (world, person, form) => {
      const { date, excuse_type, reason_type, from_time, to_time } = form;
      const shiftId = form.employee_shift_id ?? null;
      const facts = { date, excuse_type, reason_type, shiftId, from_time, to_time };
      return { ...facts, minutes: excusedMinutes(world, person, facts, form.excuse_time) };
    },
  }),
  period: ({ facts }) => ({ from: facts.date, to: facts.date }),
  record: excuseRecord,
  listed: ['date', 'excuse_type_i18n', 'excuse_time', 'reason_type_i18n'],
  details: (world, request) => ({ record_changes: recordChanges(world, request) }),
});
