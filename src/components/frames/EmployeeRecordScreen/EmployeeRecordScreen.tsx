import type { ReactNode } from 'react';
import { ScreenLayout } from '../ScreenLayout/ScreenLayout';
import type { RecordQuery } from './RecordContent';
import { RecordScroll } from './RecordScroll';
import { RecordTopBar } from './RecordTopBar';

type Props = {
  title: string;
  /** Absent when the viewer may not change the record. */
  onEdit?: () => void;
  query: RecordQuery;
  /** Drawn once the record is there. */
  children: ReactNode;
  /** Stays below what scrolls. */
  footer?: ReactNode;
};

/** One record of an employee: on its way, failed, or shown. */
export function EmployeeRecordScreen({ title, onEdit, query, children, footer }: Props) {
  return (
    <ScreenLayout topBarElement={<RecordTopBar title={title} onEdit={onEdit} />}>
      <RecordScroll query={query}>{children}</RecordScroll>
      {footer}
    </ScreenLayout>
  );
}
