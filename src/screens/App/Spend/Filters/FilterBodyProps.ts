import type { SpendFilters } from '@/data/spend/ExpenseFilters';
import type { useShownFilters } from '@/data/spend/useShownFilters';

/** What every part of a filter sheet works on. */
export type FilterBodyProps = {
  /** As chosen so far; the list follows when it is applied. */
  draft: SpendFilters;
  change: (part: Partial<SpendFilters>) => void;
  /** Only what holds this text is shown. */
  search: string;
  kind: ReturnType<typeof useShownFilters>['kind'];
};
