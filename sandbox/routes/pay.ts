/*
 * Serves what a person earns and owes: compensation, loans, payslips and the mailing of a payslip.
 * Each route with an `:id` resolves it through `readPerson`, which finds the person and checks the
 * viewer's right in one go, so that person's figures are read only once the check has passed. The
 * configuration route names nobody and answers with a fixed value. Results leave through `ok` or
 * `done`, except the PDF, which is sent as bytes with its own content type.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { readBody, readId, readQuery } from '../service/input.ts';
import { done, ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import { loansOf } from '../world/loans.ts';
import { send } from '../world/outbox.ts';
import { paginate } from '../world/paging.ts';
import { payslipPdf, payslipReport, payslipsOf } from '../world/payslips.ts';
import { getPerson, type Person } from '../world/people.ts';
import { Misuse } from '../world/Refusal.ts';
import { holdsRight } from '../world/rights.ts';
import { salaryOf } from '../world/salaries.ts';
import { dateOf, words } from '../world/words.ts';

const SENT = words(
  'The payslip was sent to your e-mail.',
  'أُرسلت قسيمة الراتب إلى بريدك الإلكتروني.',
);

/**
 * Reads the person whose pay is asked for. A client that asks without the permission has a fault.
 */
function readPerson(
  c: Context<ServiceEnv>,
  right = 'view_salary_and_financial_information',
): Person {
  const { world, viewer } = c.var;
  const person = getPerson(world, readId(c));
  // The right is checked against this very person, so the answer can differ from one employee to
  // the next. That is why the lookup has to come first.
  if (!holdsRight(world, viewer, person, right)) throw new Misuse(`${viewer.code} lacks ${right}`);
  return person;
}

/**
 * Coercion lets the id arrive as a number or as text: `"12"` becomes 12.
 */
const payslip = z.object({ payroll_id: z.coerce.number() });

/** What people earn and owe. */
export const payRoutes = new Hono<ServiceEnv>()
  .get('/finance/employees/:id/compensation', (c) => {
    const { total, currency, components } = salaryOf(c.var.world, readPerson(c));
    return ok(c, { total, currency: { code: currency }, salary_setting: components });
  })
  .get('/finance/employees/:id/loans', (c) => {
    // Loans ask for a right of their own in place of the default one, so a viewer may be let in to
    // the loans and not to the salary, or the other way round.
    const loans = loansOf(c.var.world, readPerson(c, 'view_loans'));
    // Adds up one field over all loans, starting from 0, so a person without loans gets totals of
    // 0. Loans of 1000 and 500 give an `amount_total` of 1500.
    const sum = (name: 'amount' | 'pending_amount') =>
      loans.reduce((total, loan) => total + loan[name], 0);
    // The whole list is sent. `paginate` is called without a page and only its `pagination` part
    // is kept, to fill that field of the answer.
    return ok(c, {
      loans: loans.map((loan) => ({
        ...loan,
        first_instalment_date: dateOf(loan.first_instalment_date),
        return_date: dateOf(loan.return_date),
      })),
      pagination: paginate(loans, {}).pagination,
      total: { amount_total: sum('amount'), pending_amount_total: sum('pending_amount') },
    });
  })
  .get('/finance/configurations', (c) => {
    // Parsed for its shape only: the value is dropped and doesn't affect the answer.
    readQuery(c, z.object({ paygroup_id: z.coerce.number().optional() }));
    return ok(c, { is_payslips_sharing_enabled: { value: true } });
  })
  .get('/finance/employees/:id/payslips', (c) => {
    // Called for its check alone. The person isn't used further, as the list is taken from the
    // world without one.
    readPerson(c);
    return ok(c, { payslips: payslipsOf(c.var.world) });
  })
  .get('/finance/employees/:id/payslips/:payslip{[0-9]+}', (c) =>
    ok(c, { payslip_report: payslipReport(c.var.world, readPerson(c), readId(c, 'payslip')) }),
  )
  .get('/finance/employees/:id/payslips/:file{[0-9]+\\.pdf}', (c) => {
    // The locale has to be one of the two, but it isn't handed to `payslipPdf`, so it doesn't
    // influence the document.
    readQuery(c, z.object({ locale: z.enum(['en', 'ar']) }));
    // The route's pattern lets through only digits followed by `.pdf`, and `parseInt` stops at the
    // dot: `42.pdf` gives 42. A plain `42` goes to the report route above instead.
    const id = Number.parseInt(c.req.param('file'), 10);
    const pdf = payslipPdf(c.var.world, readPerson(c), id);
    return c.body(new Uint8Array(pdf), 200, { 'content-type': 'application/pdf' });
  })
  .post('/employees/:id/payslip_requests', (c) => {
    const { world } = c.var;
    const { payroll_id } = readBody(c, payslip);
    const person = readPerson(c);
    // The report is built before anything is sent, because the subject needs its month. If it
    // throws, no mail goes out.
    const { month_year } = payslipReport(world, person, payroll_id);
    // The mail goes to the person named in the address, who need not be the viewer.
    send(world, { to: person.email, subject: `Payslip ${month_year.en}`, text: 'See attachment.' });
    return done(c, SENT);
  });
