/*
 * Sends one page view for the open request, at once or after READING_TIME when the page has
 * variants.
 */
import { useEffect, useEffectEvent } from 'react';
import { initMixPanel } from '@/core/telemetry/analytics';
import { getPath } from '@/core/telemetry/getPath';
import { getScreen } from '@/core/telemetry/getScreen';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import type { RequestViewProps } from '@/requests/details/RequestViewFrame';

/** Whoever only passes through has not read it. */
const READING_TIME = 1000;

/** Reports once that a request is read, in the name of the one who asked. */
export function useRequestPageView({ page, pageVariant }: RequestViewProps): void {
  const { details } = useOpenRequest();
  const organizationId = useCurrentUser((user) => user?.organization?.id);
  // An empty string counts as a variant too, and is reported as a connection error.
  const hasVariants = pageVariant !== undefined;

  // An effect event reads the latest details, organization and variant when it fires, without
  // making them dependencies that would send a second report.
  const report = useEffectEvent(() => {
    if (!page) return;
    const variant = hasVariants ? ` - {${pageVariant || 'Internet connection error'}}` : '';
    initMixPanel({
      employee_id: details.employee?.id,
      body: {
        Page_Name: `${getScreen[page]}${variant}`,
        Page_URL: getPath[page],
        org_id: organizationId,
      },
    });
  });

  useEffect(() => {
    if (!hasVariants) return report();
    const timer = setTimeout(report, READING_TIME);
    // Leaving before the time is up cancels the report.
    return () => clearTimeout(timer);
  }, [hasVariants]);
}
