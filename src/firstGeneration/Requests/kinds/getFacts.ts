import type { RequestDetails } from '@/data/requests/RequestDetails';

const isSaid = (fact: unknown) => Boolean(Array.isArray(fact) ? fact.length : fact);

/**
 * What is known of a request's kind. A cancellation repeats some facts of the request that it would
 * cancel; the others stand there.
 */
export function getFacts<Facts extends object>(
  details: RequestDetails,
): Omit<RequestDetails, keyof Facts> & Partial<Facts> {
  const { request, is_cancellation_request } = details;
  const own = Object.fromEntries(Object.entries(details).filter(([, fact]) => isSaid(fact)));
  return (is_cancellation_request ? { ...request, ...own } : details) as Omit<
    RequestDetails,
    keyof Facts
  > &
    Partial<Facts>;
}
