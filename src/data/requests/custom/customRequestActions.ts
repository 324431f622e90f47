/*
 * Loads the definition of a custom request type and the employees to choose from, and sends the
 * filled-in form. Both submissions take the employee from the body itself, so the address and the
 * content can't name different people.
 */
import { apiGet, apiPost, apiPut } from '@/core/http/handleApi';
import {
  createRequestLoad,
  createRequestSubmission,
  type SubmissionAnswer,
} from '../slices/createRequestAction';
import type { CustomRequestMetadataEntry, CustomRequestType } from './CustomRequestType';

type Id = number | string;

export type CustomRequestPayload = {
  request: {
    metadata: CustomRequestMetadataEntry[];
    employee_id: Id;
    /** Both contain the id of the kind. */
    request_type_id?: number;
    request_type?: number;
    /**
     * Optional because a new request has none, but an update needs it as the last part of its
     * address.
     */
    request_id?: Id;
    attachments: object[];
  };
};

export const CustomTypeLoad = createRequestLoad(
  'customRequest/customTypeLoad',
  (id: number) => apiGet<{ data?: { request_type?: CustomRequestType } }>(`request_types/${id}`),
  { isQuiet: true },
);

export const GetEmployeeList = createRequestLoad(
  'customRequest/getEmployeeList',
  (template: string) =>
    apiGet<{ data?: { employees?: { id: number; name_i18n: string }[] } }>('/employees/get_all', {
      template,
    }),
  { isQuiet: true },
);

/**
 * Employee 7 gives `/employees/7/requests`.
 */
const getAddress = ({ request }: CustomRequestPayload) =>
  `/employees/${request.employee_id}/requests`;

export const CustomRequestPost = createRequestSubmission(
  'customRequest/customRequestPost',
  (body: CustomRequestPayload) => apiPost<SubmissionAnswer>(getAddress(body), body),
  { titles: { confirmed: 'plain' } },
);

/**
 * Replaces a filed request: with employee 7 and request 9, the body is put to
 * `/employees/7/requests/9`.
 */
export const updateCustomRequestPost = createRequestSubmission(
  'customRequest/updateCustomRequestPost',
  (body: CustomRequestPayload) =>
    apiPut<SubmissionAnswer>(`${getAddress(body)}/${body.request.request_id}`, body),
  { titles: { confirmed: 'plain' } },
);
