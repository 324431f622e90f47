import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import type { AssetFacts } from '@/requests/kinds/Asset/getAssetSummaryProperties';
import { getLocalizedName } from '@/utils/personNames';
import { getFacts } from '../getFacts';
import { AssetsView } from './AssetsView';

/** Assets that somebody holds and gives back, each by its own name. */
export default function ClearAssetsRequestDetails() {
  const { is_asset_clear, assets, asset_types } = getFacts<AssetFacts>(useOpenRequest().details);
  const items = (is_asset_clear ? assets : asset_types) ?? [];
  return <AssetsView typeKey="assetClear" names={items.map(getLocalizedName)} />;
}
