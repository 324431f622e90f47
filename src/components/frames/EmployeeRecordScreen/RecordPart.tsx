import type { ReactNode } from 'react';
import { DetailRowSkeletons } from '../../lists/DetailRowItem/DetailRowSkeleton';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';
import { useReloadFailure } from '../../messages/useReloadFailure';
import type { RecordQuery } from './RecordContent';

export type RecordPartProps = {
  query: RecordQuery & { isLoadingError: boolean };
  /** How many rows it usually has. */
  rows?: number;
  /** Takes their place while it is on its way, where it looks otherwise. */
  placeholder?: ReactNode;
  children?: ReactNode;
};

/** `RecordContent` for a part that has a query of its own: its failure leaves the others alone. */
export function RecordPart({ query, rows = 2, placeholder, children }: RecordPartProps) {
  useReloadFailure(query.error, !query.isLoadingError);
  if (query.isLoading) return placeholder ?? <DetailRowSkeletons rows={rows} />;
  if (query.isLoadingError) {
    return <LoadFailure isSmall error={query.error} onRetry={() => void query.refetch()} />;
  }
  return children;
}
