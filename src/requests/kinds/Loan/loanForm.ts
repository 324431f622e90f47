/*
 * Defines how a loan request is checked, taken over for editing and sent. Whichever plan the user
 * chose, the body holds a monthly amount, which `getInstalments` calculates from the plan.
 */
import {
  LoanRequestPost,
  type LoanType,
  updateLoanRequest,
} from '@/data/requests/loan/loanRequestActions';
import { formatInEnglish } from '@/utils/dateFormats';
import { readStoredAmount } from '../../form/amountRules';
import { toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import { getInstalments, type LoanPlan } from './loanPlan';

export type LoanValues = LoanPlan & { type: Pick<LoanType, 'id'> | null; issueDay: string };

type LoanDetails = {
  loan_type?: LoanType | null;
  amount?: number | string | null;
  monthly_deduction?: number | string | null;
  issue_date?: string | null;
};

export const loanForm: RequestFormSettings<LoanValues, { loan_request: object }, LoanDetails> = {
  page: 'LoanRequestSubmission',
  isFileListOptional: true,
  empty: { type: null, amount: '', issueDay: '', plan: null, instalment: '', isStored: false },
  // A request stores the monthly amount and not the chosen plan, so editing starts in the monthly
  // plan. `isStored` marks the amount as exact rather than typed, and a deduction of 0 becomes an
  // empty field.
  takeOver: (request) => {
    const { loan_type, amount, monthly_deduction, issue_date } = request;
    return {
      type: loan_type ?? null,
      amount: String(readStoredAmount(amount)),
      issueDay: toDay(issue_date),
      plan: 'monthly',
      instalment: String(monthly_deduction || ''),
      isStored: true,
    };
  },
  // The first problem found is the one reported. The last check also covers a plan that is chosen
  // but can't be calculated, such as one over 0 months.
  findFault: ({ type, issueDay, ...plan }) => {
    if (!issueDay) return 'kindly_select_a_date';
    if (!type) return 'kindlySelectLoanType';
    if (!plan.amount) return 'kindlyEnterLoanAmount';
    return getInstalments(plan) ? undefined : 'kindlyEnterMonthlyDeduction';
  },
  // A loan of 1000 over 3 months is sent with a `monthly_deduction` of '333.3333333333333'; the
  // number of months isn't sent.
  getBody: ({ type, issueDay, reason, ...plan }, attachments) => ({
    loan_request: {
      issue_date: formatInEnglish(issueDay, 'DD-MM-YYYY'),
      reason,
      loan_type_id: String(type?.id),
      amount: plan.amount,
      monthly_deduction: getInstalments(plan)?.monthly,
      attachments,
    },
  }),
  create: LoanRequestPost,
  update: updateLoanRequest,
  stays: { afterUpdate: 2000 },
  asksForReview: 'afterCreate',
};
