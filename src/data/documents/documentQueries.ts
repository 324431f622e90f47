/*
 * Fetches the two lists of documents shown for an employee: files kept for that person and
 * documents published by the company. Both queries are cached by employee, stay off until the id
 * is above 0, and count as stale from the start.
 */
import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';

type Text = string | null;

export type EmploymentFile = {
  id: number;
  file_type?: { name?: Text } | null;
  files?: { id: number; url?: Text }[] | null;
};

export type CompanyDocument = { id: number; name?: Text; file?: Text };

/** Requested documents may have been added since the last visit. */
const FRESH = { staleTime: ALWAYS_STALE };

/** Documents of the types that the company has defined. */
export const useEmploymentFilesQuery = (employeeId: number) =>
  useQuery({
    queryKey: QueryKeys.employee.records(employeeId, 'employment_files'),
    // An answer without the list becomes an empty one, because TanStack Query treats undefined
    // from a query function as an error.
    queryFn: async () => {
      const { data } = await apiGet<{ data?: { employment_files?: EmploymentFile[] } }>(
        `/employees/${employeeId}/employment_files`,
      );
      return data?.employment_files ?? [];
    },
    enabled: employeeId > 0,
    ...FRESH,
  });

/** Documents that the company publishes for its employees. */
export const useCompanyDocumentsQuery = (employeeId: number) =>
  useQuery({
    queryKey: QueryKeys.employee.records(employeeId, 'company_attachments'),
    // The path is the same for everybody; the employee is passed as a parameter, so the cache key
    // has to hold the id too.
    queryFn: async () => {
      const { data } = await apiGet<{ data?: { company_attachments?: CompanyDocument[] } }>(
        '/company_attachments',
        { include_in_employees_profile: true, employee_id: employeeId },
      );
      return data?.company_attachments ?? [];
    },
    enabled: employeeId > 0,
    ...FRESH,
  });
