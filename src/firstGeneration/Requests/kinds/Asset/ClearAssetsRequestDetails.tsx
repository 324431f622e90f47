import { getRequestSource } from '@/data/requests/getRequestSource';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import type { AssetFacts } from '@/requests/kinds/Asset/getAssetSummaryProperties';
import { getLocalizedName } from '@/utils/personNames';
import { AssetsView } from './AssetsView';

/** A request to return assets. Each asset is shown by its own name. */
export default function ClearAssetsRequestDetails() {
  const { is_asset_clear, assets, asset_types } = getRequestSource<AssetFacts>(
    useOpenRequest().details,
  );
  const items = (is_asset_clear ? assets : asset_types) ?? [];
  return <AssetsView typeKey="assetClear" names={items.map(getLocalizedName)} />;
}
