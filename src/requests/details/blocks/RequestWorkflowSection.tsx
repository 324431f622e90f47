/*
 * Draws the workflow part of the request's activity, without comments, as a section.
 * `useActivityItems` supplies the items, the function that renders them and the sheets.
 */
import { Fragment } from 'react';
import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { useTranslation } from '@/i18n/useTranslation';
import { useActivityItems } from '../Activity/useActivityItems';
import { RequestsV2DetailsSection } from './RequestsV2DetailsSection';

/** The approval steps: who has decided, and whose decision is pending. */
export function RequestWorkflowSection({ reactions }: { reactions?: DecisionReactions }) {
  const { t } = useTranslation();
  // The sheets have to be rendered along with the items, or a step that opens one would show
  // nothing.
  const { items, renderItem, sheets } = useActivityItems({ withComments: false, reactions });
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
