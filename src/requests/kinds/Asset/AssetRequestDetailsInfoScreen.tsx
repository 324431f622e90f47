/*
 * Renders the details of the request found in the open-request context, so the screen takes no
 * props. Both the asset kind and the asset clearance kind load it. What differs between them is
 * settled in getAssetSummaryProperties, which looks at is_asset_clear, while the reason and the
 * tasks are laid out alike for both.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsTasksSection } from '../../details/blocks/RequestsV2DetailsTasksSection';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestDetailsFrame } from '../../details/RequestDetailsFrame';
import { type AssetFacts, getAssetSummaryProperties } from './getAssetSummaryProperties';

export default function AssetRequestDetailsInfoScreen() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const { tasks } = getRequestSource<AssetFacts>(details);
  return (
    <RequestDetailsFrame summary={getAssetSummaryProperties(details, t)}>
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
      <RequestsV2DetailsTasksSection tasks={tasks} />
    </RequestDetailsFrame>
  );
}
