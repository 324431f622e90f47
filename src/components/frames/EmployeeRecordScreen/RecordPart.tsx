import type { ReactNode } from 'react';
import { DetailRowSkeletons } from '../../lists/DetailRowItem/DetailRowSkeleton';
import { RecordContent, type RecordQuery } from './RecordContent';

export type RecordPartProps = {
  query: RecordQuery & { isLoadingError: boolean };
  /** How many rows it usually has. */
  rows?: number;
  /** Takes their place while it is on its way, where it looks otherwise. */
  placeholder?: ReactNode;
  children?: ReactNode;
};

/** `RecordContent` for a part that has a query of its own: its failure leaves the others alone. */
export const RecordPart = ({
  rows = 2,
  placeholder = <DetailRowSkeletons rows={rows} />,
  ...content
}: RecordPartProps) => <RecordContent isSmall placeholder={placeholder} {...content} />;
