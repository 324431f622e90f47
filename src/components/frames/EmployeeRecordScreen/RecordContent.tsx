import type { ReactNode } from 'react';
import { DetailRowSkeletons } from '../../lists/DetailRowItem/DetailRowSkeleton';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';
import { useReloadFailure } from '../../messages/useReloadFailure';

export type RecordQuery = {
  isLoading: boolean;
  error: unknown;
  /**
   * The first load failed, so there is no data to show. When absent, every error counts as that.
   */
  isLoadingError?: boolean;
  refetch: () => unknown;
};

export type RecordContentProps = {
  query: RecordQuery;
  /** Shown while the record loads; rows of facts by default. */
  placeholder?: ReactNode;
  /** Shows an error in a smaller form, for one part of a screen. */
  isSmall?: boolean;
  children?: ReactNode;
};

/**
 * Shows a placeholder while the record loads, the error when that failed, and otherwise `children`.
 */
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
