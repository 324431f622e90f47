/*
 * Creates and updates exit re-entry visa requests at a finance address for the employee, with the
 * content under `exit_reentry_visa_request`.
 */
import { createSubmissionPair } from '../slices/createRequestAction';

export const [submitExitReentryVisaRequest, updateExitReentryVisaRequest] = createSubmissionPair<{
  exit_reentry_visa_request: object;
}>(
  {
    create: 'exitReentryVisaRequest/submitExitReentryVisaRequest',
    update: 'exitReentryVisaRequest/updateExitReentryVisaRequest',
  },
  (employeeId) => `/finance/employees/${employeeId}/exit_reentry_visa_requests`,
  { titles: { confirmed: 'plain' } },
);
