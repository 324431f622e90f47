/*
 * Keeps a draft of a tab's filters while they are edited, and hands it over only when the person
 * applies it. The outer component remembers the segment for each tab; the inner form holds the
 * draft and the search text. The pills choose which body is drawn, and that body reports partial
 * changes, which are merged into the draft. Applying or resetting then closes the sheet through
 * `onDone`.
 */
import { useState } from 'react';
import { FilterSheetFrame } from '@/components/lists/FilterOptions/FilterSheetFrame';
import { TitledSheet } from '@/components/sheets/TitledSheet/TitledSheet';
import { type FilterSegment, getSegmentCounts } from '@/data/spend/filterCounts';
import type { SpendTab } from '@/data/spend/useExpenseStore';
import { useShownFilters } from '@/data/spend/useShownFilters';
import { useTranslation } from '@/i18n/useTranslation';
import { DetailFilters } from './DetailFilters';
import { FilterSegmentPill } from './FilterSegmentPill';
import { SortFilters } from './SortFilters';
import { StatusFilters } from './StatusFilters';
import { SubmitterFilters } from './SubmitterFilters';
import { useSpendFilterSearch } from './useSpendFilterSearch';

/**
 * One body for each segment. All of them are rendered with the same props, so a new body has to
 * accept FilterBodyProps.
 */
const BODIES = {
  status: StatusFilters,
  details: DetailFilters,
  submitter: SubmitterFilters,
  sort: SortFilters,
};

type Props = { tab: SpendTab; isVisible: boolean; onClose: () => void };

/** Sheet for filtering and sorting the list that a tab shows. */
export function SpendFilterSheet({ tab, isVisible, onClose }: Props) {
  const { t } = useTranslation();
  // For each tab, the sheet opens at the segment that was last used there.
  const [segments, setSegments] = useState<Partial<Record<SpendTab, FilterSegment>>>({});
  return (
    <TitledSheet isTall isVisible={isVisible} title={t('spend.label.filter')} onClose={onClose}>
      <FilterForm
        // After a swipe, the next tab may open while its filters are already shown.
        key={tab}
        tab={tab}
        segment={segments[tab] ?? 'status'}
        setSegment={(segment) => setSegments({ ...segments, [tab]: segment })}
        onDone={onClose}
      />
    </TitledSheet>
  );
}

/**
 * The segment lives in the parent because this form is remounted when the tab changes, which would
 * lose it.
 */
type FormProps = {
  tab: SpendTab;
  segment: FilterSegment;
  setSegment: (segment: FilterSegment) => void;
  onDone: () => void;
};

function FilterForm({ tab, segment, setSegment, onDone }: FormProps) {
  const { filters, kind, apply, reset } = useShownFilters(tab);
  // The applied filters are only the starting value. If they change while the form stays mounted,
  // the draft keeps what it has.
  const [draft, setDraft] = useState(filters);
  // Shared by all segments, so a search text stays in place when another segment is chosen.
  const { search, control } = useSpendFilterSearch();
  const Body = BODIES[segment];

  return (
    <FilterSheetFrame
      {...control}
      categories={
        <FilterSegmentPill
          isMyExpenses={tab === 'myExpenses'}
          value={segment}
          onChange={setSegment}
          segmentCounts={getSegmentCounts(draft)}
        />
      }
      onApply={() => {
        // A decimal comma becomes a point in the applied copy only: "12,5" is applied as "12.5",
        // while the draft keeps the text as it was typed.
        apply({
          ...draft,
          minBillAmount: draft.minBillAmount.replace(',', '.'),
          maxBillAmount: draft.maxBillAmount.replace(',', '.'),
        });
        onDone();
      }}
      onReset={() => {
        reset();
        onDone();
      }}
    >
      <Body
        draft={draft}
        change={(part) => setDraft((now) => ({ ...now, ...part }))}
        search={search}
        kind={kind}
      />
    </FilterSheetFrame>
  );
}
