import { useQuery } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { createSubmissionPair } from '../slices/createRequestAction';
import { normalizeOffboardingFormData } from './OffboardingFormData';

const getAddress = (employeeId: number | string) => `/employees/${employeeId}/offboarding_requests`;

/** What may be chosen when this employee leaves; asked for anew by every form. */
export const useOffboardingFormDataQuery = (employeeId: number) =>
  useQuery({
    queryKey: QueryKeys.requests.offboarding.formData(employeeId),
    queryFn: async () =>
      normalizeOffboardingFormData(await apiGet(`${getAddress(employeeId)}/constants`)),
    staleTime: ALWAYS_STALE,
  });

export const [createOffboardingRequest, updateOffboardingRequest] = createSubmissionPair<{
  offboarding_request: object;
}>(
  {
    create: 'offboardingRequest/createOffboardingRequest',
    update: 'offboardingRequest/updateOffboardingRequest',
  },
  getAddress,
);
