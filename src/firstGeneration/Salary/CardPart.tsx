import {
  RecordPart,
  type RecordPartProps,
} from '@/components/frames/EmployeeRecordScreen/RecordPart';
import { LegacyCard } from '../widgets/LegacyCard/LegacyCard';

/** A card with a query of its own; in its place an empty one waits, or says what went wrong. */
export function CardPart({ query, rows, children }: RecordPartProps) {
  if (!query.isLoading && !query.isLoadingError) return children;
  return (
    <LegacyCard>
      <RecordPart query={query} rows={rows} />
    </LegacyCard>
  );
}
