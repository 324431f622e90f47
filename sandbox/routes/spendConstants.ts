/*
 * Supplies the choices of the spend forms and filters, along with exchange rates and a few finance
 * settings. There are two routers because they are mounted in different places:
 * spendConstantRoutes under the spend service, spendLookupRoutes among the signed-in subjects of
 * the main one. The choices come from constant tables, and the viewer's company decides the shape
 * of some of them.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { readBody, readQuery } from '../service/input.ts';
import { ok } from '../service/respond.ts';
import type { ServiceEnv } from '../service/ServiceEnv.ts';
import type { Company } from '../world/companies.ts';
import { CURRENCIES } from '../world/currencies.ts';
import { eitherForm } from '../world/eitherForm.ts';
import {
  CATEGORIES,
  rateBetween,
  STATUS_WORDS,
  SYNC_WORDS,
} from '../world/spending/spendConstants.ts';
import { type Words, words } from '../world/words.ts';

/**
 * Turns a table of words into a list of choices: { paid: label } becomes [{ value: 'paid',
 * label_i18n: label }].
 */
const options = (names: Record<string, Words>) =>
  Object.entries(names).map(([value, label_i18n]) => ({ value, label_i18n }));

/**
 * Claims are offered the statuses of reports except paid. The rest pattern makes a new object, so
 * STATUS_WORDS keeps paid for the reports.
 */
const { paid: _paid, ...CLAIM_STATUSES } = STATUS_WORDS;
/**
 * Payroll goes without the partial state in the same way, while accounting offers the whole table.
 */
const { partially_synced: _partially, ...PAYROLL_SYNC } = SYNC_WORDS;

/**
 * A section is asked for with true or left out: false fails the literal, and an unknown name fails
 * the strict object.
 */
const wanted = z.object({
  filters: z.strictObject({
    currency: z.literal(true).optional(),
    expense_claim: z.literal(true).optional(),
    expense_report: z.literal(true).optional(),
  }),
});

/** Some companies get their options as an array, others as an object with the indexes as keys. */
const listOrRecord = <Entry>({ id }: Company, entries: Entry[]) =>
  eitherForm(id, entries, Object.fromEntries(entries.entries()));

/** What forms and filters of the spend service choose from. */
export const spendConstantRoutes = new Hono<ServiceEnv>()
  .post('/v1/constants', (c) => {
    const { filters } = readBody(c, wanted);
    // Spreading undefined adds nothing, so a filter that wasn't sent leaves no key behind: {
    // currency: true } yields the currency part alone. Within it, supported is either [first,
    // second] or { 0: first, 1: second }, depending on the company.
    return ok(c, {
      ...(filters.currency && {
        currency: {
          supported: listOrRecord(
            c.var.company,
            CURRENCIES.map(({ code, name_i18n }) => ({
              value: code.toLowerCase(),
              name_i18n: code,
              label_i18n: name_i18n,
            })),
          ),
          account: { name_i18n: c.var.company.currency.code },
        },
      }),
      ...(filters.expense_claim && { expense_claim: { statuses: options(CLAIM_STATUSES) } }),
      ...(filters.expense_report && {
        expense_report: {
          statuses: options(STATUS_WORDS),
          accounting_sync_statuses: options(SYNC_WORDS),
          payroll_sync_statuses: options(PAYROLL_SYNC),
        },
      }),
    });
  })
  .get('/v2/spend_categories', (c) =>
    ok(c, {
      spend_categories: listOrRecord(
        c.var.company,
        CATEGORIES.map(({ id, name, category_type, sub_categories }) => ({
          id,
          name_i18n: name,
          name_en: name.en,
          category_type,
          sub_categories,
        })),
      ),
    }),
  );

const CLAIM_PAYMENT = words('Expense Claim', 'مطالبة مالية');

/** What the spend screens ask of the main service. */
export const spendLookupRoutes = new Hono<ServiceEnv>()
  .get('/fx_rates', (c) => {
    // Splits 'USD,EUR' into two codes; spaces around the commas are not trimmed.
    const codes = z.string().transform((text) => text.split(','));
    const { input_currencies, output_currencies } = readQuery(
      c,
      z.object({ input_currencies: codes, output_currencies: codes }),
    );
    // Pairs each input with each output: USD and EUR against SAR give the keys USD_SAR and
    // EUR_SAR. flatMap removes one level of nesting, which leaves the [key, rate] pairs that
    // Object.fromEntries needs.
    const rates = input_currencies.flatMap((from) =>
      output_currencies.map((to) => [`${from}_${to}`, rateBetween(from, to)]),
    );
    return ok(c, { rates: Object.fromEntries(rates) });
  })
  .get('/finance/accounting/clients/connection_status', (c) =>
    ok(c, { connected: c.var.company.spending.hasAccounting }),
  )
  .get('/finance/payroll_transaction_types', (c) => {
    const filters = z.object({ category_in: z.array(z.literal('PayrunElement')) });
    // Called for its check alone; the reply is one fixed type whatever the query holds.
    readQuery(c, z.object({ params: z.object({ template: z.literal('public'), filters }) }));
    const payment = { name: CLAIM_PAYMENT.en, name_ar: CLAIM_PAYMENT.ar, name_i18n: CLAIM_PAYMENT };
    return ok(c, { payroll_transaction_types: [{ ...payment, status: 'Active' }] });
  });
