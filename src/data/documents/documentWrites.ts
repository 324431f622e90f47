import { apiPost, apiPut } from '@/core/http/handleApi';
import {
  createRequestSubmission,
  createSubmissionPair,
  type SubmissionAnswer,
} from '../requests/slices/createRequestAction';

type Scan = { data: string; filename: string };

/** A document of a type that the company defined, with all its pages. */
export type EmploymentFileUpload = {
  files: Scan[];
  employment_file_type_id: number;
  expiry_date?: string;
  description?: string;
};

/** Saves an identity document or proof of address in the profile directly, without an approval. */
export const uploadDocumentAdmin = createRequestSubmission(
  'Docuemnt/uploadDocumentAdmin',
  ({ userId, employee }: { userId: number; employee: object }) =>
    apiPut<SubmissionAnswer>(`employees/${userId}`, { employee }),
);

export const uploadEmploymentFiles = createRequestSubmission(
  'Docuemnt/uploadEmploymentFiles',
  ({ userId, employment_file }: { userId: number; employment_file: EmploymentFileUpload }) =>
    apiPost<SubmissionAnswer>(`employees/${userId}/employment_files`, employment_file),
);

export const [createDocumentRequest, updateDocumentRequest] = createSubmissionPair<{
  document_request: object;
}>(
  { create: 'Docuemnt/createDocumentRequest', update: 'Docuemnt/updateDocumentRequest' },
  (employeeId) => `employees/${employeeId}/document_requests`,
);
