/*
 * Shows the dependents travelling on a ticket as a foldable, counted list. The entries arrive with
 * their properties and exception flags already worked out, so nothing is decided about the policy
 * here.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsFoldedSection } from '../../details/blocks/RequestsV2DetailsFoldedSection';
import { SeparatedEntries } from '../../details/blocks/SeparatedEntries';
import { RequestsV2DetailsPropertiesRenderer } from '../../details/properties/RequestsV2DetailsPropertiesRenderer';
import type { DependentEntry } from './travelerProperties';

/**
 * The dependents who travel too; expanded from the start when the policy doesn't cover all of them.
 */
export function RequestsV2DetailsDependentsSection({
  dependents,
}: {
  dependents: readonly DependentEntry[];
}) {
  const { t } = useTranslation();
  // The hook stays above this return, since React needs the same hooks in each render; without
  // dependents even the title is left out.
  if (dependents.length === 0) return null;
  return (
    <RequestsV2DetailsFoldedSection
      title={t('label.dependants')}
      count={dependents.length}
      isOpenAtFirst={dependents.some(({ isPolicyException }) => isPolicyException)}
    >
      <SeparatedEntries
        items={dependents}
        getKey={({ id }) => String(id)}
        renderItem={({ properties }) => <RequestsV2DetailsPropertiesRenderer items={properties} />}
      />
    </RequestsV2DetailsFoldedSection>
  );
}
