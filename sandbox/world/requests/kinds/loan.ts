/*
 * Defines the loan request, with the limits for each type of loan. `read` checks the amount
 * against the type's maximum and then the number of instalments against its months. `loanRecord`
 * works out the instalments and the return date for the form check, the request's own record and
 * the list of active loans, so all three follow the same arithmetic.
 */
import { z } from 'zod';
import { dayText } from '../../../service/fields.ts';
import { type Day, monthsLater } from '../../days.ts';
import { getPerson } from '../../people.ts';
import { notFound, refuse } from '../../Refusal.ts';
import type { World } from '../../World.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';
import { requestsOf } from '../requestStore.ts';
import type { ServiceRequest } from '../ServiceRequest.ts';
import { taskRecords } from '../tasks.ts';

/** What the company lends, and how long people may take to pay it back. */
export const LOAN_TYPES = [
  { id: 1, name: words('Personal loan', 'سلفة شخصية'), maximum: 60_000, months: 24 },
  { id: 2, name: words('Housing loan', 'سلفة سكن'), maximum: 120_000, months: 36 },
  { id: 3, name: words('Salary advance', 'سلفة على الراتب'), maximum: 10_000, months: 3 },
];

/** From this amount on, the manager is the guarantor. */
const GUARANTEED_FROM = 10_000;

export type LoanFacts = { typeId: number; amount: number; monthly: number; issuedOn: Day };

/**
 * Ends in `notFound` for an unknown id, so callers can use the result without a check.
 */
const findType = (typeId: number) => LOAN_TYPES.find(({ id }) => id === typeId) ?? notFound();

/**
 * Nothing calculated is stored: instalments and return date come from the facts on each call.
 * 10,000 paid back at 3,000 a month gives 3.333333, so 4 instalments, and the return date lies 4
 * months after the issue date. `monthly` must be above 0, which the form's schema ensures.
 */
function loanRecord({ typeId, amount, monthly, issuedOn }: LoanFacts) {
  const { id, name } = findType(typeId);
  // Rounded first, because a floating-point error would add one more instalment.
  const instalments = Math.ceil(Number((amount / monthly).toFixed(6)));
  return {
    loan_type: { id, name },
    amount,
    monthly_deduction: monthly,
    number_of_installments: instalments,
    issue_date: issuedOn,
    return_date: monthsLater(issuedOn, instalments),
  };
}

/** Loans that somebody still pays back. */
const activeLoans = (world: World, { id, personId }: ServiceRequest<LoanFacts>) =>
  requestsOf<LoanFacts>(world, { id: personId }, 'LoanRequest')
    .filter((request) => request.id !== id && request.status === 'approved')
    .map((request) => ({
      id: request.id,
      ...loanRecord(request.facts),
      pending_amount: request.facts.amount,
      status: 'active',
      status_i18n: words('Active', 'نشطة'),
    }));

export const loan = defineKind<LoanFacts>({
  type: 'LoanRequest',
  name: words('Loan', 'سلفة'),
  hasSecondApproval: true,
  form: defineForm({
    address: '/finance/employees/:id/loan_requests',
    root: 'loan_request',
    fields: z.object({
      loan_type_id: z.coerce.number(),
      issue_date: dayText,
      amount: z.coerce.number().positive(),
      monthly_deduction: z.coerce.number().positive(),
    }),
    read: (_, __, { loan_type_id, issue_date, amount, monthly_deduction }) => {
      const { maximum, months, id } = findType(loan_type_id);
      // The maximum itself is still allowed. `refuse` has to stop the reading here, as nothing
      // below checks the amount again.
      if (amount > maximum) {
        const limit = maximum.toLocaleString('en-US');
        refuse(words(`This loan goes up to ${limit}.`, `الحد الأعلى لهذه السلفة ${limit}.`));
      }
      const facts = { typeId: id, amount, monthly: monthly_deduction, issuedOn: issue_date };
      // For a salary advance of 9,000, 3,000 a month gives 3 instalments and passes; 2,500 a month
      // gives 3.6, rounded up to 4, and is refused because the limit is 3 months.
      if (loanRecord(facts).number_of_installments > months) {
        refuse(
          words(
            `This loan is paid back within ${months} months.`,
            `تُسدد هذه السلفة خلال ${months} شهرًا.`,
          ),
        );
      }
      return facts;
    },
  }),
  record: (world, { facts, personId }) => {
    const { managerId } = getPerson(world, personId);
    // Somebody without a manager gets no guarantor whatever the amount, and the null check also
    // keeps `getPerson` from being asked for nobody.
    const needsGuarantor = facts.amount > GUARANTEED_FROM && managerId !== null;
    return {
      ...loanRecord(facts),
      guarantor_names: needsGuarantor ? getPerson(world, managerId).name : '',
    };
  },
  listed: ['amount', 'loan_type', 'issue_date', 'return_date'],
  cancellationMetadata: ['issue_date', 'return_date'],
  // The active loans are the same person's other approved ones; this request is left out even when
  // it is approved itself.
  details: (world, request) => ({
    active_loans: activeLoans(world, request),
    tasks: taskRecords(world, request, { name: words('Transfer the amount', 'تحويل المبلغ') }),
  }),
});
