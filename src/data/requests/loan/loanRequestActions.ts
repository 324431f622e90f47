/*
 * Sets up the loading of an employee's loan types and the two submissions that create and change a
 * loan request. Both submissions take a body with a `loan_request` object and get their address
 * from the same function.
 */
import { apiGet } from '@/core/http/handleApi';
import { createRequestLoad, createSubmissionPair } from '../slices/createRequestAction';

export type LoanType = { id: number; name_i18n: string };

export const loanTypesLoad = createRequestLoad(
  'loanRequest/loanTypesLoad',
  (employeeId: number) =>
    apiGet<{ data?: { loan_types?: LoanType[] } }>(
      `/finance/employees/${employeeId}/loan_requests/new`,
    ),
  { isQuiet: true },
);

export const [LoanRequestPost, updateLoanRequest] = createSubmissionPair<{ loan_request: object }>(
  { create: 'loanRequest/loanRequestPost', update: 'loanRequest/updateLoanRequest' },
  (employeeId) => `/finance/employees/${employeeId}/loan_requests`,
  { titles: { confirmed: 'plain' } },
);
