import type { SpendSort } from '@/data/spend/ExpenseFilters';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import type { FilterBodyProps } from './FilterBodyProps';
import { FilterSections } from './FilterSections';

const ORDERS: [by: 'time' | 'amount', order: SpendSort['order'], label: TranslationKey][] = [
  ['time', 'desc', 'spend.communication.new_to_old'],
  ['time', 'asc', 'spend.communication.old_to_new'],
  ['amount', 'desc', 'spend.label.highest_amount_to_lowest'],
  ['amount', 'asc', 'spend.label.lowest_amount_to_highest'],
];

export function SortFilters({ draft, change, search, kind }: FilterBodyProps) {
  const { t } = useTranslation();
  const names = {
    time: 'created_at',
    amount: kind === 'report' ? 'requested_amount' : 'amount',
  };
  const { sort } = draft;
  return (
    <FilterSections
      search={search}
      sections={[
        {
          title: t('spend.label.sort_by'),
          isSingle: true,
          choices: ORDERS.map(([by, order, label]) => ({
            key: label,
            label: t(label).trim(),
            isChosen: sort.sort_by === names[by] && sort.order === order,
            onPress: () => change({ sort: { sort_by: names[by], order } }),
          })),
        },
      ]}
    />
  );
}
