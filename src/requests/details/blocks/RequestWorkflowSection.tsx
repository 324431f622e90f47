import { Fragment } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useActivityItems } from '../Activity/useActivityItems';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';

/** Who has decided, and on whom the request waits. */
export function RequestWorkflowSection() {
  const { t } = useTranslation();
  const { items, renderItem, sheets } = useActivityItems({ withComments: false });
  if (items.length === 0) return null;
  return (
    <RequestsV2DetailsSection title={t('workflow')}>
      {items.map((item) => (
        <Fragment key={item.key}>{renderItem(item)}</Fragment>
      ))}
      {sheets}
    </RequestsV2DetailsSection>
  );
}
