/*
 * Builds the summary of an asset request, for assets asked for as well as for assets given back.
 * The flag is_asset_clear decides both the type's label and the list from which the items are
 * read: asset_types when asking, assets when giving back.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { RequestTask } from '@/data/requests/RequestTask';
import type { Translate } from '@/i18n/i18n';
import { getLocalizedName } from '@/utils/personNames';
import {
  getRequestHeaderProperties,
  getRequestTypeAndStatusProperties,
} from '../../details/builders/headerProperties';
import { joinListItems } from '../../details/properties/joinListItems';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withValues } from '../../details/properties/withValues';

/**
 * Derived from the parameter of getLocalizedName, so the facts below keep fitting that function.
 */
type Names = NonNullable<Parameters<typeof getLocalizedName>[0]>;

export type AssetFacts = {
  /** Whether the employee gives assets back. */
  is_asset_clear: boolean;
  assets: (Names & { id: number; code?: string | null })[] | null;
  asset_types: Names[] | null;
  tasks: RequestTask[] | null;
};

function getItems({ is_asset_clear, assets, asset_types }: Partial<AssetFacts>): string {
  // Trimming turns a name of mere spaces into '', which then adds no line to the text.
  if (!is_asset_clear) return joinListItems(asset_types, (type) => getLocalizedName(type).trim());
  // Keeps an asset only where its id first occurs: with the ids 1, 2, 1 the third finds place 0
  // instead of 2 and is left out.
  const isFirst = ({ id }: { id: number }, place: number) =>
    assets?.findIndex((asset) => asset.id === id) === place;
  return joinListItems(assets?.filter(isFirst), (asset) =>
    [getLocalizedName(asset), asset.code].filter(Boolean).join(' | '),
  );
}

/** The assets that the employee asks for or gives back. */
export function getAssetSummaryProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const source = getRequestSource<AssetFacts>(details);
  const type = t(source.is_asset_clear ? 'assetClear' : 'asset');
  return [
    ...getRequestHeaderProperties(details),
    ...getRequestTypeAndStatusProperties(details, type),
    ...withValues([{ type: 'text', labelKey: 'asset_items', value: getItems(source) }]),
  ];
}
