/*
 * Loads a company's record from the service and keeps a copy on the device, which seeds the query
 * at the next start. `fetchCompany` writes the copy and `readStoredCompany` hands it back only if
 * company, age and shape fit. The copy's own time goes along with it, so an old copy is shown at
 * once and still loaded again.
 */
import { queryOptions } from '@tanstack/react-query';
import { useCompanyStore } from '@/core/company/useCompanyStore';
import { jLogger } from '@/core/logging/jLogger';
import { ONE_HOUR, TEN_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { getIsStorageInitialized, getStorage } from '@/core/storage/getStorage';
import type { CompanyValidation } from '../session/AuthUserState';
import { fetchCompanyValidation } from '../session/companyActions';

export const COMPANY_VALIDATION_STALE_TIME_MS = ONE_HOUR;
/** When the person pulls to refresh, data older than this is loaded again. */
export const COMPANY_VALIDATION_PULL_STALE_TIME_MS = TEN_MINUTES;
/**
 * Seven days; a copy of exactly this age is still used.
 */
export const COMPANY_VALIDATION_MAX_AGE_MS = 604_800_000;

async function fetchCompany(slug: string): Promise<CompanyValidation> {
  // An empty slug falls back to the stored one, and the copy is saved under the name that was
  // really requested.
  const companyName = slug || getStorage().slug || '';
  const { data } = await fetchCompanyValidation({ company_name: companyName });
  if (!data) throw new Error('Failed to fetch company validation data');
  const storage = getStorage();
  // The token is read after the response has arrived; without one at that moment, nothing is
  // stored.
  if (companyName && storage.accessToken) {
    storage.companyValidation = { companyName, updatedAt: Date.now(), data };
  }
  return data;
}

/**
 * Reads the company's record from the device's storage, so that it is available before the service
 * has responded.
 */
export function readStoredCompany(slug: string, now = Date.now()) {
  const stored = getIsStorageInitialized() ? getStorage().companyValidation : undefined;
  if (!slug || stored?.companyName !== slug || typeof stored.updatedAt !== 'number') {
    return undefined;
  }
  const age = now - stored.updatedAt;
  // A negative age means that the device's clock was set back after saving, so the age can't be
  // relied on.
  if (age < 0 || age > COMPANY_VALIDATION_MAX_AGE_MS) return undefined;
  if (typeof stored.data === 'object' && stored.data !== null) return stored;
  jLogger.debugError(
    new Error('Not a company', { cause: typeof stored.data }),
    'The stored validate_company result could not be read',
  );
  return undefined;
}

export const getCompanyValidationQueryOptions = (slug: string) =>
  queryOptions({
    queryKey: QueryKeys.company.validation(slug),
    queryFn: () => fetchCompany(slug),
    initialData: () => readStoredCompany(slug)?.data as CompanyValidation | undefined,
    // Without this time the query would treat the copy as loaded just now. A copy of 30 minutes
    // counts as fresh, one of two hours is refreshed.
    initialDataUpdatedAt: () => readStoredCompany(slug)?.updatedAt,
    staleTime: COMPANY_VALIDATION_STALE_TIME_MS,
  });

/** The company's record from the service, with its settings and country. */
export function useCompanyValidationQuery({ enabled = true }: { enabled?: boolean } = {}) {
  const slug = useCompanyStore((state) => state.slug);
  return useQuery({
    ...getCompanyValidationQueryOptions(slug),
    enabled: enabled && slug !== '',
  });
}
