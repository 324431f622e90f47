/*
 * Offers the sort orders as a single-choice section, with one set of options for reports and
 * another for all other kinds of list. Pressing an option replaces the whole `sort` value in the
 * draft.
 */
import { REPORT_SORT_FILTERS, SORT_FILTERS } from '@/data/spend/sortFilters';
import { useTranslation } from '@/i18n/useTranslation';
import type { FilterBodyProps } from './FilterBodyProps';
import { FilterSections } from './FilterSections';

export function SortFilters({ draft, change, search, kind }: FilterBodyProps) {
  const { t } = useTranslation();
  // Both parts are compared, so two options that sort by the same field in opposite directions
  // aren't marked together.
  const { sort_by, order } = draft.sort;
  return (
    <FilterSections
      search={search}
      sections={[
        {
          title: t('spend.label.sort_by'),
          isSingle: true,
          choices: (kind === 'report' ? REPORT_SORT_FILTERS : SORT_FILTERS).map(
            ({ value, label }) => ({
              key: label,
              label: t(label).trim(),
              isChosen: sort_by === value.sort_by && order === value.order,
              onPress: () => change({ sort: value }),
            }),
          ),
        },
      ]}
    />
  );
}
