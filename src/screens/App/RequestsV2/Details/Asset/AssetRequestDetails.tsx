/*
 * Lays out an asset request inside the shared frame: summary first, then the reason, then the
 * tasks. The request comes from `useOpenRequest` instead of props, and both the summary and the
 * sections are derived from that one record.
 */
import { RequestsV2DetailsReasonSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsTasksSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsTasksSection';
import { getRequestReasonSectionProps } from '@/components/Requests/Details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '@/components/Requests/Details/OpenRequestContext';
import { RequestDetailsFrame } from '@/components/Requests/Details/RequestDetailsFrame';
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { type AssetFacts, getAssetSummaryProperties } from './getAssetSummaryProperties';

export default function AssetRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // `is_asset_clear` changes the page name and nothing else here: true gives
  // 'AssetClearRequestDetails', while false, null or undefined gives 'AssetRequestDetails'.
  const { is_asset_clear, tasks } = getRequestSource<AssetFacts>(details);
  return (
    <RequestDetailsFrame
      page={is_asset_clear ? 'AssetClearRequestDetails' : 'AssetRequestDetails'}
      summary={getAssetSummaryProperties(details, t)}
    >
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
      <RequestsV2DetailsTasksSection tasks={tasks} />
    </RequestDetailsFrame>
  );
}
