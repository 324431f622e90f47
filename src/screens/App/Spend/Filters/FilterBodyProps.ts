import type { SpendFilters } from '@/data/spend/ExpenseFilters';
import type { useShownFilters } from '@/data/spend/useShownFilters';

/** The props of each segment in a filter sheet. */
export type FilterBodyProps = {
  /** The filters as they are chosen in the sheet. The list changes when they are applied. */
  draft: SpendFilters;
  change: (part: Partial<SpendFilters>) => void;
  /** Only options that contain this text are shown. */
  search: string;
  kind: ReturnType<typeof useShownFilters>['kind'];
};
