/*
 * Changes the compensation or the hour rate of an existing overtime request. Both calls go through
 * `change`, which builds the address from the request's id and the action: the rate of request 9
 * goes to `/attendance/overtime_requests/9/hour_rate_update`.
 */
import { handleApi } from '@/core/http/handleApi';
import type { ActionAnswer } from './requestsApi';

type Id = number | string;
type Attribute = { attribute: { request_id: Id } };
export type CompensationChange = Attribute & { params: { approved_compensation: string } };
export type HourRateChange = Attribute & {
  params: { employee_id: Id; overtime_request: { hour_rate: Id } };
};

const change = (action: string, { attribute, params }: Attribute & { params: object }) =>
  handleApi<ActionAnswer>({
    url: `/attendance/overtime_requests/${attribute.request_id}/${action}`,
    method: 'PUT',
    params: { ...params },
  });

export const putOvertimeCompensation = (asked: CompensationChange) =>
  change('update_compensation', asked);

export const putOvertimeHourRate = (asked: HourRateChange) => change('hour_rate_update', asked);

export type OvertimeChange = {
  requestId: Id;
  employeeId: Id;
  approvedCompensation?: string;
  hourRate?: Id;
};

/** The rate depends on the compensation, so it is sent only once the compensation was accepted. */
export async function updateOvertimeCompensationAndRate(asked: OvertimeChange): Promise<void> {
  const { requestId, employeeId, approvedCompensation, hourRate } = asked;
  const attribute = { request_id: requestId };
  // Skipped when there is no compensation, so a rate can be sent alone. A refusal throws here and
  // ends the function.
  if (approvedCompensation) {
    await putOvertimeCompensation({
      attribute,
      params: { approved_compensation: approvedCompensation },
    });
  }
  // Neither undefined nor the number 0 is sent. When this call fails, a compensation accepted
  // above stays changed, because nothing takes it back.
  if (hourRate) {
    await putOvertimeHourRate({
      attribute,
      params: { employee_id: employeeId, overtime_request: { hour_rate: hourRate } },
    });
  }
}
