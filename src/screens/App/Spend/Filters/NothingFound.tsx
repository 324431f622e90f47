import { Empty } from '@/design-system/Empty/Empty';
import { useTranslation } from '@/i18n/useTranslation';

/** A filter sheet has nothing of the name that was searched for. */
export function NothingFound() {
  const { t } = useTranslation();
  return (
    <Empty
      title={t('spend.empty_state.no_results_found')}
      description={t('spend.label.filter.no_results_found.description')}
    />
  );
}
