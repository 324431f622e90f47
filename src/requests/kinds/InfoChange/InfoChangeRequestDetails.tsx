/*
 * Shows an opened request to change profile information as a list of old and new values.
 * `getInfoChanges` decides which changes are listed and in what order; each becomes one
 * `InfoChangeItem`.
 */
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { getInfoChanges, type InfoChangeFacts } from './getInfoChanges';
import { InfoChangeItem } from './InfoChangeItem';

/** The parts of a profile that have a name of their own. */
const AREAS = new Map<string, TranslationKey>([
  ['personal_info', 'label.personal_information_info'],
  ['emergency_contact', 'label.emergency_contact'],
  ['family_detail', 'label.family_members'],
  ['qualification', 'label.education'],
]);

export default function InfoChangeRequestDetails() {
  const { t } = useTranslation();
  // The facts of this kind replace the fields of the same name in the general type. They are
  // partial, so each may be missing.
  const details = useOpenRequest().details as Omit<RequestDetails, keyof InfoChangeFacts> &
    Partial<InfoChangeFacts>;
  // A missing type is looked up as '', which is not in the map. Like an unknown type, it leaves
  // the section without a subtitle.
  const area = AREAS.get(details.metadata?.info_change_request_type ?? '');
  return (
    <RequestViewFrame typeLabels={[t('info_changes')]}>
      <RequestsV2DetailsSection title={t('info_changes')} subtitle={area && t(area)}>
        {getInfoChanges(details).map((change) => (
          <InfoChangeItem key={change.key} change={change} />
        ))}
      </RequestsV2DetailsSection>
    </RequestViewFrame>
  );
}
