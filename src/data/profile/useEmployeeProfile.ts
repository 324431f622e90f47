import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { useHasPermission } from '../permissions/useHasPermission';
import type { EmployeeProfile } from './EmployeeProfile';

type ProfileTab = 'personal_and_organization' | 'salary_and_financial' | 'document';

/** One part of an employee's profile. */
export const useEmployeeTabQuery = (
  employeeId: number | undefined,
  tab: ProfileTab,
  { enabled = true } = {},
) =>
  useQuery({
    queryKey: QueryKeys.employee.profileTab(employeeId ?? 0, tab),
    queryFn: async () => {
      const { data } = await apiGet<{ data?: { employee?: EmployeeProfile } }>(
        `employees/${employeeId}?profile_tab=${tab}`,
      );
      return data?.employee ?? {};
    },
    enabled: enabled && employeeId !== undefined,
    // Requests that were approved since may have changed the profile.
    staleTime: ALWAYS_STALE,
  });

/** An employee's profile, as far as the signed-in employee may see it. */
export function useEmployeeProfile(employeeId: number | undefined) {
  const seesPerson = useHasPermission('view_personal_and_organization_information', employeeId);
  const seesPayment = useHasPermission('view_salary_and_financial_information', employeeId);
  const person = useEmployeeTabQuery(employeeId, 'personal_and_organization', {
    enabled: seesPerson,
  });
  const payment = useEmployeeTabQuery(employeeId, 'salary_and_financial', { enabled: seesPayment });
  // A form may have requested a part that the viewer may not see. The error of that request is no
  // error of this profile.
  const parts = [person, payment].filter(({ isEnabled }) => isEnabled);
  // A part that is being refetched still has its old error, which would be shown once the other
  // part has loaded.
  const failed =
    parts.find(({ isLoadingError }) => isLoadingError) ??
    parts.find(({ error, isFetching }) => error && !isFetching);
  const paid = seesPayment ? payment.data : undefined;
  const profile: EmployeeProfile = {
    ...(seesPerson ? person.data : undefined),
    payment_details: paid?.payment_details,
    currency: paid?.currency,
  };
  return {
    profile,
    isLoading: parts.some(({ isLoading }) => isLoading),
    error: failed?.error,
    isLoadingError: failed?.isLoadingError ?? false,
    refetch: () => Promise.all(parts.map((part) => part.refetch())),
  };
}
