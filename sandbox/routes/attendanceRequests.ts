import { Hono } from 'hono';
import { z } from 'zod';
import { dayText } from '../service/fields.ts';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { correctionLimits } from '../world/attendanceRequests/corrections.ts';
import { EXCUSE_TYPES, excuseLimits } from '../world/attendanceRequests/excuses.ts';
import { type OvertimeRequest, overtimeReward } from '../world/attendanceRequests/overtime.ts';
import { attendancePolicyOf } from '../world/attendanceRequests/policies.ts';
import { eitherForm } from '../world/eitherForm.ts';
import { getPerson } from '../world/people.ts';
import { overtimeFields, readOvertime } from '../world/requests/kinds/overtime.ts';
import { findRequest } from '../world/requests/requestStore.ts';

const number = z.coerce.number();

const excuseQuestion = z.object({
  excuse_request: z.object({
    date: dayText,
    excuse_type: z.string(),
    reason_type: z.enum(['personal', 'business']),
    id: number.optional(),
  }),
});
const compensation = z.enum(['paid_overtime', 'time_off_in_lieu']);
const overtimePreview = z.object({
  overtime_request: overtimeFields.extend({
    compensation,
    overtime_type: z.enum(['single_day', 'multiple_days']),
  }),
});
const correctionQuestion = z.object({
  missing_punch_request: z.object({
    date: dayText,
    employee_shift_id: number.optional(),
    id: number.optional(),
  }),
});

/** What the forms of excuses, overtime and punch corrections load, such as limits and rewards. */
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
  .post('/attendance/employees/:id/overtime_requests/new', (c) => {
    const facts = readOvertime(readBody(c, overtimePreview).overtime_request);
    const person = getPerson(c.var.world, readId(c));
    const { total_cost_of_hours: total, ...reward } = overtimeReward(c.var.world, person, facts);
    const written = total.toLocaleString('en-US', { maximumFractionDigits: 2 });
    const total_cost_of_hours = eitherForm(person.id, total, written);
    return ok(c, { overtime_request: { ...reward, total_cost_of_hours } });
  })
  .put('/attendance/overtime_requests/:id/update_compensation', (c) => {
    const { approved_compensation } = readQuery(
      c,
      z.object({ approved_compensation: compensation }),
    );
    const { facts } = findRequest(c.var.world, readId(c)) as OvertimeRequest;
    facts.approvedCompensation = approved_compensation;
    return done(c);
  })
  .put('/attendance/overtime_requests/:id/hour_rate_update', (c) => {
    const schema = z.object({
      employee_id: number,
      overtime_request: z.object({ hour_rate: number }),
    });
    const { facts } = findRequest(c.var.world, readId(c)) as OvertimeRequest;
    facts.rate = readQuery(c, schema).overtime_request.hour_rate;
    return done(c);
  })
  .get('/attendance/employees/:id/missing_punch_requests/new', (c) => {
    const { date, id } = readQuery(c, correctionQuestion).missing_punch_request;
    const person = getPerson(c.var.world, readId(c));
    return ok(c, { missing_punch_request: correctionLimits(c.var.world, person, date, id) });
  });
