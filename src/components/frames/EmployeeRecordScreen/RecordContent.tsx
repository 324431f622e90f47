import type { ReactNode } from 'react';
import { DetailRowSkeletons } from '../../lists/DetailRowItem/DetailRowSkeleton';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';

export type RecordQuery = { isLoading: boolean; error: unknown; refetch: () => unknown };

export type RecordContentProps = {
  query: RecordQuery;
  /** Looks like what it stands for; rows of facts when absent. */
  placeholder?: ReactNode;
  children?: ReactNode;
};

/** What is drawn of a record while it is on its way, when it failed, and once it is there. */
export function RecordContent({
  query,
  placeholder = <DetailRowSkeletons />,
  children,
}: RecordContentProps) {
  if (query.isLoading) return placeholder;
  if (query.error) return <LoadFailure error={query.error} onRetry={query.refetch} />;
  return children;
}
