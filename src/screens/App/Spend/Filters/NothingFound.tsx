import { Empty } from '@/design-system/Empty/Empty';
import { useTranslation } from '@/i18n/useTranslation';

/** Shown when nothing in a filter sheet matches the search. */
export function NothingFound() {
  const { t } = useTranslation();
  return (
    <Empty
      title={t('spend.empty_state.no_results_found')}
      description={t('spend.label.filter.no_results_found.description')}
    />
  );
}
