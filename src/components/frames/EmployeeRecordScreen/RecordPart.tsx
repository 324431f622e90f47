import type { ReactNode } from 'react';
import { DetailRowSkeletons } from '../../lists/DetailRowItem/DetailRowSkeleton';
import { RecordContent, type RecordQuery } from './RecordContent';

export type RecordPartProps = {
  query: RecordQuery & { isLoadingError: boolean };
  /** Number of rows in the default placeholder. */
  rows?: number;
  /** For a part that doesn't consist of such rows. */
  placeholder?: ReactNode;
  children?: ReactNode;
};

/**
 * `RecordContent` for a part of the screen with its own query: when that fails, the other parts
 * stay.
 */
export const RecordPart = ({
  rows = 2,
  placeholder = <DetailRowSkeletons rows={rows} />,
  ...content
}: RecordPartProps) => <RecordContent isSmall placeholder={placeholder} {...content} />;
