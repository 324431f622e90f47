import type { Choice } from '@/components/fields/MultiSelect/selection';
import {
  type Asset,
  assetRequestPost,
  assetRequestUpdate,
} from '@/data/requests/asset/assetRequestActions';
import { isUpdatable } from '../../form/isUpdatable';
import type { RequestFormSettings } from '../../form/RequestFormSettings';

type AssetValues = {
  chosen: Choice[];
  /** The types of the request that is changed, each with the id by which the request holds it. */
  before: Choice[];
};

type AssetDetails = { asset_types?: Asset[] | null; asset_request_types?: { id: number }[] | null };

const isMissingIn =
  (list: readonly Choice[]) =>
  ({ value }: Choice) =>
    !list.some((other) => other.value === value);

/** The service is told what comes and what goes; it keeps the rest. */
function getChanges({ chosen, before }: AssetValues) {
  const changes = [
    ...chosen.filter(isMissingIn(before)).map(({ value }) => ({ asset_type_id: value })),
    ...before
      .filter(isMissingIn(chosen))
      .map(({ id, value }) => ({ id, asset_type_id: value, _destroy: true })),
  ];
  return changes.length > 0 ? changes : undefined;
}

export const assetForm: RequestFormSettings<AssetValues, { asset_request: object }, AssetDetails> =
  {
    page: 'AssetsRequest',
    empty: { chosen: [], before: [] },
    takeOver: (request) => {
      const { asset_types, asset_request_types } = request;
      const before = (asset_types ?? []).map(({ id, name_i18n }, index) => ({
        id: asset_request_types?.[index]?.id,
        label: name_i18n,
        value: id,
      }));
      // A request that is filed anew has nothing yet.
      return { chosen: before, before: isUpdatable(request) ? before : [] };
    },
    getBody: ({ reason, ...values }, attachments) => ({
      asset_request: {
        asset_request_types_attributes: getChanges(values),
        reason,
        attachments,
      },
    }),
    create: ({ attribute, body }) => assetRequestPost({ ...body, ...attribute }),
    update: ({ attribute, body }) => assetRequestUpdate({ ...body, ...attribute }),
    asksForReview: 'afterCreate',
  };
