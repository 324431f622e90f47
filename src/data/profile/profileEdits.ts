/*
 * Sends edits of an employee's data to the service, either as direct changes or as change
 * requests. Each submission has its own action name and puts `userId` into the path. Only the edit
 * of personal data also updates the cached profile.
 */
import { apiPost, apiPut } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import {
  createRequestSubmission,
  type SubmissionAnswer,
} from '../requests/slices/createRequestAction';
import type { EmployeeAddress, EmployeeProfile, IdentificationInfo } from './EmployeeProfile';

type OfEmployee = { userId: number };
type Photo = { avatar?: string | null; avatar_file_name?: string };

/** Only the fields that differ from the profile. */
export type EmployeeProfileUpdate = Photo &
  Partial<
    Pick<
      EmployeeProfile,
      | 'date_of_birth'
      | 'full_name_ar'
      | 'full_name_en'
      | 'gender'
      | 'marital_status'
      | 'telephone'
      | 'country_phone_code'
    >
  > & {
    /**
     * Required, unlike the other fields, so an update carries an address object even when no
     * address field has changed.
     */
    address_attributes: EmployeeAddress;
    /**
     * Only the field names are checked against IdentificationInfo; the values may have any type.
     */
    identification_info_attributes?: { [Field in keyof IdentificationInfo]?: unknown };
  };

export type BankDetailChange = {
  bank_id?: string;
  iban?: string | null;
  account_number?: string | null;
};

/**
 * New bank details travel inside a compensation change, which needs an effective date and a
 * reason.
 */
export type CompensationChange = {
  compensation_changes: {
    effective_date: string;
    reason: string;
    compensation_changeset: { bank_detail: BankDetailChange };
  };
};

/**
 * The photo goes beside the changeset, not into it.
 */
export type InfoChangeRequestPayload = Photo & { changeset: Record<string, unknown> };

/** The changed fields of the employee's position, with the ids of the new values. */
export type StaffingUpdate = { employee: Record<string, unknown> };

type ProfileAnswer = SubmissionAnswer & { employee?: EmployeeProfile };

/**
 * Saves the personal data, then merges the returned employee into the cache entry that
 * useEmployeeTabQuery reads for the same tab, so both must use the same key. Fields that the
 * answer lacks keep their known values. If no profile is cached, the updater returns undefined and
 * the cache stays as it is.
 */
export const editPersonalData = createRequestSubmission(
  'personal/editPersonalData',
  async ({ userId, data }: OfEmployee & { data: EmployeeProfileUpdate }) => {
    // The cache is written only after this succeeds, so a rejected request leaves the known
    // profile untouched.
    const answer = await apiPut<ProfileAnswer>(`employees/${userId}`, { employee: data });
    // The form may be opened again before the profile has been reloaded.
    queryClient.setQueryData<EmployeeProfile>(
      QueryKeys.employee.profileTab(userId, 'personal_and_organization'),
      (known) => known && { ...known, ...answer.employee },
    );
    return answer;
  },
  { isQuiet: true },
);

/**
 * The body already contains the `employee` wrapper, which editPersonalData adds by itself.
 */
export const editOrganizationData = createRequestSubmission(
  'personal/editOrganizationData',
  ({ userId, body }: OfEmployee & { body: StaffingUpdate }) =>
    apiPut<SubmissionAnswer>(`employees/${userId}`, body),
);

export const UpdateAdminBankDetails = createRequestSubmission(
  'personal/editBankDetailsData',
  ({ userId, body }: OfEmployee & { body: CompensationChange }) =>
    apiPost<SubmissionAnswer>(
      `employees/${userId}/employee_information/compensation_changes`,
      body,
    ),
);

type InfoChange = OfEmployee & { info_change_request: InfoChangeRequestPayload };

export const createInfoChangeRequest = createRequestSubmission(
  'personal/createInfoChangeRequest',
  ({ userId, info_change_request }: InfoChange) =>
    apiPost<SubmissionAnswer>(`employees/${userId}/info_change_requests`, { info_change_request }),
);

/**
 * Replaces the contents of an existing request, so it needs the id of that request as well as the
 * employee's. The payload has the same shape as for a new one.
 */
export const updateInfoChangeRequest = createRequestSubmission(
  'personal/updateInfoChangeRequest',
  ({
    userId,
    attribute,
    info_change_request,
  }: InfoChange & { attribute: { request_id: number | string } }) =>
    apiPut<SubmissionAnswer>(`employees/${userId}/info_change_requests/${attribute.request_id}`, {
      info_change_request,
    }),
);
