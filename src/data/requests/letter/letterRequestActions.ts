import { apiGet } from '@/core/http/handleApi';
import { selectIsMultiEntityEnabled } from '@/data/permissions/organizationEntities';
import { createRequestLoad, createSubmissionPair } from '../slices/createRequestAction';

export type LetterType = {
  id: number;
  /** Requests contain this name, not the id. */
  name: string;
  name_i18n: string;
};

/**
 * Contracts are excluded, because they are letters that nobody can request. In a company with
 * several entities, each has letter types of its own.
 */
export const getLetterTypes = createRequestLoad(
  'letterRequest/letterType',
  ({ employee_id }: { employee_id?: number }, state) =>
    apiGet<{ data?: { letter_types?: LetterType[] } }>('/letter_types', {
      excluded_letter_types: 'Contract',
      template: 'public',
      employee_id: selectIsMultiEntityEnabled(state) ? employee_id : undefined,
    }),
  { isQuiet: true },
);

export const [submitLetterRequest, updateLetterRequest] = createSubmissionPair<{
  letter_request: object;
}>(
  { create: 'letterRequest/submitLetterRequest', update: 'letterRequest/updateLetterRequest' },
  (employeeId) => `/employees/${employeeId}/letter_requests`,
);
