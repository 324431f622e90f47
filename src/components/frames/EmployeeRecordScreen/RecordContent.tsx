import type { ReactNode } from 'react';
import { DetailRowSkeletons } from '../../lists/DetailRowItem/DetailRowSkeleton';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';
import { useReloadFailure } from '../../messages/useReloadFailure';

export type RecordQuery = {
  isLoading: boolean;
  error: unknown;
  /** There is nothing to show. Absent: whenever there is an error. */
  isLoadingError?: boolean;
  refetch: () => unknown;
};

export type RecordContentProps = {
  query: RecordQuery;
  /** Looks like what it stands for; rows of facts when absent. */
  placeholder?: ReactNode;
  /** Says a failure in little room, below others. */
  isSmall?: boolean;
  children?: ReactNode;
};

/** What is drawn of a record while it is on its way, when it failed, and once it is there. */
export function RecordContent({
  query,
  placeholder = <DetailRowSkeletons />,
  isSmall,
  children,
}: RecordContentProps) {
  const { error, isLoadingError = Boolean(error) } = query;
  useReloadFailure(error, !isLoadingError);
  if (query.isLoading) return placeholder;
  if (isLoadingError) {
    return <LoadFailure isSmall={isSmall} error={error} onRetry={() => void query.refetch()} />;
  }
  return children;
}
