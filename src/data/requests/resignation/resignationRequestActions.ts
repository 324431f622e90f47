/*
 * Loads the reasons for a resignation and submits or changes the resignation itself, at an address
 * built from the employee's id.
 */
import { apiGet } from '@/core/http/handleApi';
import { createRequestLoad, createSubmissionPair } from '../slices/createRequestAction';

/** The company's texts for the reasons, by id. */
export type ResignationReasons = Record<string, string>;

export const resignationReasonsLoad = createRequestLoad(
  'resignationRequest/resignationReasonsLoad',
  (employee_id: number) =>
    apiGet<{ data?: { reasons?: ResignationReasons } }>('/resignation_reasons/', { employee_id }),
  { isQuiet: true },
);

/**
 * The pair is taken by position, first the action that creates and then the one that updates, so
 * swapping the names would swap the calls.
 */
export const [ResignationRequestPost, ResignationRequestUpdate] = createSubmissionPair<{
  resignation_request: object;
}>(
  {
    create: 'resignationRequest/resignationRequestPost',
    update: 'resignationRequest/ResignationRequestUpdate',
  },
  (employeeId) => `/employees/${employeeId}/resignation_requests`,
  { titles: { confirmed: 'plain' } },
);
