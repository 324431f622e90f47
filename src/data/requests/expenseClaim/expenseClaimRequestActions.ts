/*
 * Creates and updates expense claim requests at a finance address for the employee, with the
 * content under `expense_claim_request`.
 */
import { createSubmissionPair } from '../slices/createRequestAction';

export const [submitExpenseClaimRequest, updateExpenseClaimRequest] = createSubmissionPair<{
  expense_claim_request: object;
}>(
  {
    create: 'expenseClaimRequest/submitExpenseClaimRequest',
    update: 'expenseClaimRequest/updateExpenseClaimRequest',
  },
  (employeeId) => `/finance/employees/${employeeId}/expense_claim_requests`,
  { titles: { refused: 'none' } },
);
