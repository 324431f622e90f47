import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import type { SehaLeaveRequest } from '@/data/requests/seha/SehaLeaveRequest';

export type SehaRateLimit = NonNullable<SehaLeaveRequest['seha_verification_rate_limit']>;
type Limit = { resetsAt?: string };

/**
 * The service limits the number of checks. Whether the limit is reached follows from the request,
 * or from the last refused check.
 */
export function useSehaLimit(recorded: SehaRateLimit | null | undefined) {
  const [refused, setRefused] = useState<Limit>();
  const [passed, setPassed] = useState<string>();
  const limit =
    refused ?? (recorded?.exceeded ? { resetsAt: recorded.resets_at ?? undefined } : undefined);
  const resetsAt = limit?.resetsAt;

  useEffect(() => {
    const rest = dayjs(resetsAt ?? null).diff();
    if (Number.isNaN(rest)) return;
    const timer = setTimeout(() => setPassed(resetsAt), Math.max(rest, 0));
    return () => clearTimeout(timer);
  }, [resetsAt]);

  const isOver = resetsAt !== undefined && resetsAt === passed;
  return { limit: isOver ? undefined : limit, setRefused };
}
