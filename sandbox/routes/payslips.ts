/*
 * Sends one payslip as PDF bytes. `:id` picks the person and the digits before `.pdf` pick the
 * payslip, since `parseInt` stops at the dot: `7.pdf` asks for payslip 7.
 */
import { Hono } from 'hono';
import { readId } from '../service/input.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { payslipPdf } from '../world/payslips.ts';
import { getPerson } from '../world/people.ts';

export const payslipRoutes = new Hono<ServiceEnv>().get(
  '/finance/employees/:id/payslips/:file{[0-9]+\\.pdf}',
  (c) => {
    const person = getPerson(c.var.world, readId(c));
    const pdf = payslipPdf(c.var.world, person, Number.parseInt(c.req.param('file'), 10));
    return c.body(new Uint8Array(pdf), 200, { 'content-type': 'application/pdf' });
  },
);
