import type { ReactNode } from 'react';
import { DetailRowSkeleton } from '../../lists/DetailRowItem/DetailRowSkeleton';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';

export type RecordQuery = { isLoading: boolean; error: unknown; refetch: () => unknown };

const PLACEHOLDERS = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h'];

/** What is drawn of a record while it is on its way, when it failed, and once it is there. */
export function RecordContent({ query, children }: { query: RecordQuery; children?: ReactNode }) {
  if (query.isLoading) return PLACEHOLDERS.map((key) => <DetailRowSkeleton key={key} />);
  if (query.error) return <LoadFailure error={query.error} onRetry={query.refetch} />;
  return children;
}
