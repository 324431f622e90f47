/*
 * Serves both asset requests and asset clearances from one component, showing the item names as
 * badges above the reason.
 */
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '@/requests/details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '@/requests/details/builders/getRequestReason';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';
import type { AssetFacts } from '@/requests/kinds/Asset/getAssetSummaryProperties';
import { getLocalizedName } from '@/utils/personNames';

/** Assets that somebody wants, or holds and gives back: kinds of things in the first case. */
export default function AssetRequestDetails() {
  const { t } = useTranslation();
  // The cast replaces the asset fields of RequestDetails with the types from AssetFacts. It checks
  // nothing at run time, hence the fallbacks below.
  const details = useOpenRequest().details as Omit<RequestDetails, keyof AssetFacts> & AssetFacts;
  // A missing request_type counts as an ordinary asset request.
  const isClearance = details.request_type?.startsWith('AssetClear') ?? false;
  const { is_asset_clear, assets, asset_types } = details;
  // The list is chosen by the is_asset_clear flag, whereas page and label follow the request type.
  // A list that is absent gives no badges.
  const items = (is_asset_clear ? assets : asset_types) ?? [];
  return (
    <RequestViewFrame
      page={isClearance ? 'AssetClearRequestDetails' : 'AssetRequestDetails'}
      typeLabels={[t(isClearance ? 'assetClear' : 'asset')]}
      facts={[
        {
          type: 'badges',
          labelKey: 'asset_items',
          badges: items.map((item) => ({ text: getLocalizedName(item) })),
        },
      ]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
    </RequestViewFrame>
  );
}
