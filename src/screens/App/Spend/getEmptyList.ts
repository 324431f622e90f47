import type { EmptyRowsProps } from '@/components/lists/PagedList/EmptyRows';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { Translate } from '@/i18n/i18n';

type Case = {
  t: Translate;
  /** As typed, also before the list answers it. */
  typed: string;
  isFiltered: boolean;
  onClear: () => void;
  /** What is said when the list holds nothing at all. */
  nothing: EmptyRowsProps;
};

/** An empty list says whether there is nothing, or nothing that was asked for. */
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
