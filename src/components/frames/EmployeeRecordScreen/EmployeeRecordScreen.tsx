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
  /** Rendered once the record is loaded. */
  children: ReactNode;
  /** Stays below the scrolling content. */
  footer?: ReactNode;
};

/** Shows one record of an employee, with its loading and error states. */
export function EmployeeRecordScreen({ title, onEdit, query, children, footer }: Props) {
  return (
    <ScreenLayout topBarElement={<RecordTopBar title={title} onEdit={onEdit} />}>
      <RecordScroll query={query}>{children}</RecordScroll>
      {footer}
    </ScreenLayout>
  );
}
