import type { JourneyWorld } from './world.ts';

/** Files a loan for the employee or, with `requestId`, changes its amount. */
export async function askForLoan(world: JourneyWorld, amount: number, requestId?: number) {
  const { token, call } = await world.openSession('employee');
  const address = `/finance/employees/${world.people.employee.id}/loan_requests`;
  const loan_request = {
    loan_type_id: 1,
    issue_date: '01-05-2026',
    amount,
    monthly_deduction: amount / 10,
    reason: 'A car',
  };
  await call(requestId ? `${address}/${requestId}` : address, {
    token,
    method: requestId ? 'PUT' : 'POST',
    body: { loan_request },
  });
}
