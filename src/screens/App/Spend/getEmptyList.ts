import type { EmptyRowsProps } from '@/components/lists/PagedList/EmptyRows';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { Translate } from '@/i18n/i18n';

type Case = {
  t: Translate;
  search: string;
  isFiltered: boolean;
  onClear: () => void;
  /** What is said when the list holds nothing at all. */
  nothing: EmptyRowsProps;
};

/** An empty list says whether there is nothing, or nothing that was asked for. */
export function getEmptyList({ t, search, isFiltered, onClear, nothing }: Case): EmptyRowsProps {
  if (!search && !isFiltered) return nothing;
  return {
    icon: search ? IconEnum.MagnifyingGlass : nothing.icon,
    title: t('spend.description.no_results_found'),
    description: t('spend.label.no_results_found.description'),
    actionText: t('spend.action.clear_search_and_filters'),
    onAction: onClear,
  };
}
