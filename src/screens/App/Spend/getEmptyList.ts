import type { EmptyRowsProps } from '@/components/lists/PagedList/EmptyRows';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { Translate } from '@/i18n/i18n';

type Case = {
  t: Translate;
  /** The text in the search field, even before the list has been loaded for it. */
  typed: string;
  isFiltered: boolean;
  onClear: () => void;
  /** Shown when the list is empty without search and filters. */
  nothing: EmptyRowsProps;
};

/**
 * An empty list says whether there are no records at all, or none that match the search and
 * filters.
 */
export function getEmptyList({ t, typed, isFiltered, onClear, nothing }: Case): EmptyRowsProps {
  if (!typed && !isFiltered) return { ...nothing, isActionSecondary: true };
  return {
    icon: typed ? IconEnum.MagnifyingGlass : nothing.icon,
    title: t('spend.description.no_results_found'),
    description: t('spend.label.no_results_found.description'),
    actionText: t('spend.action.clear_search_and_filters'),
    isActionSecondary: true,
    onAction: onClear,
  };
}
