import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { attachments, dayText } from '../service/fields.ts';
import { readBody, readId, readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { findWorkDay } from '../world/attendance.ts';
import {
  CORRECTION_REASONS,
  type CorrectionRequest,
  correctionLimits,
  readPunchTime,
} from '../world/attendanceRequests/corrections.ts';
import {
  EXCUSE_TYPES,
  type ExcuseRequest,
  excusedMinutes,
  excuseLimits,
} from '../world/attendanceRequests/excuses.ts';
import {
  type OvertimeFacts,
  type OvertimeRequest,
  overtimeReward,
} from '../world/attendanceRequests/overtime.ts';
import { attendancePolicyOf } from '../world/attendanceRequests/policies.ts';
import { takeAttachments } from '../world/files.ts';
import { getPerson, type Person } from '../world/people.ts';
import { notFound } from '../world/Refusal.ts';
import { amendRequest } from '../world/requests/amendRequest.ts';
import { fileOnBehalf } from '../world/requests/fileOnBehalf.ts';
import { findRequest } from '../world/requests/requestStore.ts';
import type { ServiceRequest } from '../world/requests/ServiceRequest.ts';
import { words } from '../world/words.ts';

const common = { attachments: attachments.optional(), reason: z.string().nullish() };
const number = z.coerce.number();
const reasonType = z.enum(['personal', 'business']);

const excuseForm = z.object({
  excuse_request: z.object({
    ...common,
    date: dayText,
    employee_id: number,
    excuse_type: z.enum(['late_arrival', 'early_departure', 'middle_of_day', 'full_day']),
    reason_type: reasonType,
    employee_shift_id: number.optional(),
    excuse_time: z.string().optional(),
    from_time: z.string().optional(),
    to_time: z.string().optional(),
  }),
});
const excuseQuestion = z.object({
  excuse_request: z.object({
    date: dayText,
    excuse_type: z.string(),
    reason_type: reasonType,
    id: number.optional(),
  }),
});
const overtimeLogs = z.array(
  z.object({
    date: dayText,
    duration: z.string().regex(/^\d{1,2}:\d{2}$/),
    employee_shift_id: number.nullish(),
  }),
);
const compensation = z.enum(['paid_overtime', 'time_off_in_lieu']);
const overtimeForm = z.object({
  overtime_request: z.object({
    ...common,
    input_type: z.enum(['single', 'multiple']),
    compensation: z.union([compensation, z.literal('')]),
    hour_rate: number.optional(),
    overtime_logs_attributes: overtimeLogs.min(1),
  }),
});
const overtimePreview = z.object({
  overtime_request: z.object({
    compensation,
    overtime_type: z.enum(['single_day', 'multiple_days']),
    hour_rate: number.optional(),
    overtime_logs_attributes: overtimeLogs,
  }),
});
const correctionForm = z.object({
  missing_punch_request: z.object({
    attachments: attachments.optional(),
    reason: z.enum(CORRECTION_REASONS),
    justification: z.string().nullish(),
    attendance_record_id: number,
    in_time: z.string().nullish(),
    out_time: z.string().nullish(),
    employee_shift_id: number.optional(),
  }),
});
const correctionQuestion = z.object({
  missing_punch_request: z.object({
    date: dayText,
    employee_shift_id: number.optional(),
    id: number.optional(),
  }),
});

const SENT = words('Your request was sent.', 'تم إرسال طلبك.');
const CHANGED = words('Your request was changed.', 'تم تعديل طلبك.');

type Form<Facts> = {
  facts: Facts;
  reason: string | null | undefined;
  attachments: ReturnType<typeof takeAttachments>;
};
type ReadForm<Facts> = (
  c: Context<ServiceEnv>,
  person: Person,
  changed?: ServiceRequest<Facts>,
) => Form<Facts>;

const readExcuse: ReadForm<ExcuseRequest['facts']> = (c, person, changed) => {
  const form = readBody(c, excuseForm).excuse_request;
  const facts = {
    date: form.date,
    excuse_type: form.excuse_type,
    reason_type: form.reason_type,
    shiftId: form.employee_shift_id ?? null,
    from_time: form.from_time ?? '',
    to_time: form.to_time ?? '',
  };
  return {
    facts: { ...facts, minutes: excusedMinutes(c.var.world, person, facts, form.excuse_time) },
    reason: form.reason,
    attachments: takeAttachments(c.var.world, form.attachments, changed?.attachments),
  };
};

const toDays = (logs: z.output<typeof overtimeLogs>): OvertimeFacts['days'] =>
  logs.map(({ date, duration, employee_shift_id }, index) => {
    const [hours = 0, minutes = 0] = duration.split(':').map(Number);
    return {
      id: index + 1,
      date,
      minutes: hours * 60 + minutes,
      shiftId: employee_shift_id ?? null,
    };
  });

const readOvertime: ReadForm<OvertimeFacts> = (c, _, changed) => {
  const form = readBody(c, overtimeForm).overtime_request;
  return {
    facts: {
      compensation: form.compensation,
      approvedCompensation: null,
      rate: form.hour_rate ?? null,
      days: toDays(form.overtime_logs_attributes),
    },
    reason: form.reason,
    attachments: takeAttachments(c.var.world, form.attachments, changed?.attachments),
  };
};

const readCorrection: ReadForm<CorrectionRequest['facts']> = (c, _, changed) => {
  const form = readBody(c, correctionForm).missing_punch_request;
  const { day } = findWorkDay(c.var.world, form.attendance_record_id) ?? notFound();
  return {
    facts: {
      date: day,
      shiftId: form.employee_shift_id ?? null,
      in: readPunchTime(form.in_time ?? null, day),
      out: readPunchTime(form.out_time ?? null, day),
      justification: form.justification ?? null,
    },
    reason: form.reason,
    attachments: takeAttachments(c.var.world, form.attachments, changed?.attachments),
  };
};

const create =
  <Facts>(type: string, read: ReadForm<Facts>) =>
  (c: Context<ServiceEnv>) => {
    const person = getPerson(c.var.world, readId(c));
    const { id } = fileOnBehalf(c.var.world, c.var.viewer, person, type, () => read(c, person));
    return ok(c, { id }, SENT);
  };

const change =
  <Facts>(read: ReadForm<Facts>) =>
  (c: Context<ServiceEnv>) => {
    const request = findRequest(c.var.world, readId(c, 'requestId')) as ServiceRequest<Facts>;
    const person = getPerson(c.var.world, request.personId);
    amendRequest(c.var.viewer, request, () => read(c, person, request));
    return ok(c, { id: request.id }, CHANGED);
  };

/** Excuses, overtime and corrected punches. */
export const attendanceRequestRoutes = new Hono<ServiceEnv>()
  .get('/attendance/employees/:id/policies', (c) => {
    readQuery(c, z.object({ policy_type: z.enum(['excuse', 'overtime']) }));
    const policy = attendancePolicyOf(c.var.world, getPerson(c.var.world, readId(c)));
    return ok(c, {
      reason_type: policy.reasonType,
      allowed_excuse_types: policy.excuseTypes.map((key) => ({
        key,
        value_i18n: EXCUSE_TYPES[key] ?? key,
      })),
      is_overtime_enabled: policy.hasPaidOvertime,
      is_time_off_in_lieu_enabled: policy.hasTimeOffInLieu,
    });
  })
  .get('/attendance/employees/:id/excuse_requests/new', (c) => {
    const { id, ...question } = readQuery(c, excuseQuestion).excuse_request;
    const person = getPerson(c.var.world, readId(c));
    return ok(c, { excuse_request: excuseLimits(c.var.world, person, question, id) });
  })
  .post('/attendance/employees/:id/excuse_requests', create('ExcuseRequest', readExcuse))
  .put('/attendance/employees/:id/excuse_requests/:requestId', change(readExcuse))
  .post('/attendance/employees/:id/overtime_requests/new', (c) => {
    const form = readBody(c, overtimePreview).overtime_request;
    const person = getPerson(c.var.world, readId(c));
    const reward = overtimeReward(c.var.world, person, {
      compensation: form.compensation,
      approvedCompensation: null,
      rate: form.hour_rate ?? null,
      days: toDays(form.overtime_logs_attributes),
    });
    return ok(c, { overtime_request: reward });
  })
  .post('/attendance/employees/:id/overtime_requests', create('OvertimeRequest', readOvertime))
  .put('/attendance/overtime_requests/:requestId', change(readOvertime))
  .put('/attendance/overtime_requests/:id/update_compensation', (c) => {
    const { approved_compensation } = readQuery(
      c,
      z.object({ approved_compensation: compensation }),
    );
    const { facts } = findRequest(c.var.world, readId(c)) as OvertimeRequest;
    facts.approvedCompensation = approved_compensation;
    return ok(c);
  })
  .put('/attendance/overtime_requests/:id/hour_rate_update', (c) => {
    const schema = z.object({
      employee_id: number,
      overtime_request: z.object({ hour_rate: number }),
    });
    const { facts } = findRequest(c.var.world, readId(c)) as OvertimeRequest;
    facts.rate = readQuery(c, schema).overtime_request.hour_rate;
    return ok(c);
  })
  .get('/attendance/employees/:id/missing_punch_requests/new', (c) => {
    const { date, id } = readQuery(c, correctionQuestion).missing_punch_request;
    const person = getPerson(c.var.world, readId(c));
    return ok(c, { missing_punch_request: correctionLimits(c.var.world, person, date, id) });
  })
  .post(
    '/attendance/employees/:id/missing_punch_requests',
    create('MissingPunchRequest', readCorrection),
  )
  .put('/attendance/employees/:id/missing_punch_requests/:requestId', change(readCorrection));
