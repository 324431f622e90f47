import { useEffect, useState } from 'react';
import { getPath } from '@/core/telemetry/getPath';
import { getScreen } from '@/core/telemetry/getScreen';
import { REQUEST_DETAILS_REWORKED_TYPES } from '@/data/requests/navigateToRequestDetailsScreen';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useTranslation } from '@/i18n/useTranslation';
import { findRequestKind } from '../kinds/requestKinds';
import type { Opening } from './useOpenedRequest';
import { useRequestDetailsViewTracking } from './useRequestDetailsViewTracking';

/**
 * Milliseconds that the report waits for the details, for kinds whose variant only the details
 * contain.
 */
const PATIENCE = 1000;

/**
 * Reports the page view of a request. For kinds with redesigned details, it is reported once they
 * have loaded, for the signed-in user. For all others, it is reported on opening, for the employee
 * whom the request is about.
 */
export function useRequestPageView(
  { requestId, requestType, employeeId }: Opening,
  details: RequestDetails | undefined,
  { isFirstGeneration = false } = {},
): void {
  const { t } = useTranslation();
  const type = details?.request_type ?? requestType;
  const { page, getPageVariant } = findRequestKind(type)?.details ?? {};
  const [awaitedId, setAwaitedId] = useState<number>();
  useEffect(() => {
    const timer = setTimeout(() => setAwaitedId(requestId), PATIENCE);
    return () => clearTimeout(timer);
  }, [requestId]);

  const isNewer = !isFirstGeneration && REQUEST_DETAILS_REWORKED_TYPES.has(type);
  const isDue = isNewer ? details !== undefined : !getPageVariant || awaitedId === requestId;
  const variant = details && getPageVariant?.(details, t);
  const addition = getPageVariant
    ? ` - {${variant || (isNewer ? '' : 'Internet connection error')}}`
    : '';
  useRequestDetailsViewTracking(
    page && isDue ? requestId : undefined,
    page ? getScreen[page] + addition : '',
    page ? getPath[page] : '',
    isNewer ? undefined : (employeeId ?? details?.employee?.id),
  );
}
