/*
 * Collects the names of the requested or held assets and hands them to AssetsView for display.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { AllocatedAsset } from '@/data/requests/leave/LeaveFacts';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import type { AssetFacts } from '@/requests/kinds/Asset/getAssetSummaryProperties';
import { getLocalizedName } from '@/utils/personNames';
import { AssetsView } from './AssetsView';

/** A request for assets. Only the types of the assets matter, not the single items. */
export default function AssetRequestDetails() {
  const { is_asset_clear, assets, asset_types } = getRequestSource<AssetFacts>(
    useOpenRequest().details,
  );
  const held: readonly AllocatedAsset[] = assets ?? [];
  // A clearance lists held items, so each is named by its type, or by its own name when the type
  // has none. Otherwise the requested types are named directly.
  const names = is_asset_clear
    ? held.map((asset) => getLocalizedName(asset.asset_type) || getLocalizedName(asset))
    : (asset_types ?? []).map(getLocalizedName);
  return <AssetsView typeKey="asset" names={names} />;
}
