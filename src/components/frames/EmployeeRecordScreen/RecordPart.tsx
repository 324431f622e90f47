import type { ReactNode } from 'react';
import { DetailRowSkeleton } from '../../lists/DetailRowItem/DetailRowSkeleton';
import { LoadFailure } from '../../messages/LoadFailure/LoadFailure';
import type { RecordQuery } from './RecordContent';

export type RecordPartProps = {
  query: RecordQuery & { isLoadingError: boolean };
  /** How many rows it usually has. */
  rows?: number;
  children?: ReactNode;
};

/** `RecordContent` for a part that has a query of its own: its failure leaves the others alone. */
export function RecordPart({ query, rows = 2, children }: RecordPartProps) {
  if (query.isLoading) {
    // biome-ignore lint/suspicious/noArrayIndexKey: placeholders are all alike
    return Array.from({ length: rows }, (_, index) => <DetailRowSkeleton key={index} />);
  }
  if (query.isLoadingError) {
    return <LoadFailure isSmall error={query.error} onRetry={() => void query.refetch()} />;
  }
  return children;
}
