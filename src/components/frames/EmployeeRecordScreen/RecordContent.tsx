import type { ReactNode } from 'react';
import { DetailRowSkeletons } from '../../lists/DetailRowItem/DetailRowSkeleton';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';

export type RecordQuery = { isLoading: boolean; error: unknown; refetch: () => unknown };

/** What is drawn of a record while it is on its way, when it failed, and once it is there. */
export function RecordContent({ query, children }: { query: RecordQuery; children?: ReactNode }) {
  if (query.isLoading) return <DetailRowSkeletons />;
  if (query.error) return <LoadFailure error={query.error} onRetry={query.refetch} />;
  return children;
}
