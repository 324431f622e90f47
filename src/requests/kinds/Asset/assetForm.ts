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
  /** The asset types of the edited request, each with the id of its entry in the request. */
  before: Choice[];
};

type AssetDetails = { asset_types?: Asset[] | null; asset_request_types?: { id: number }[] | null };

const isMissingIn =
  (list: readonly Choice[]) =>
  ({ value }: Choice) =>
    !list.some((other) => other.value === value);

/** The service expects only the added and the removed types and keeps the others. */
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
    numbered: ['before'],
    takeOver: (request) => {
      const { asset_types, asset_request_types } = request;
      const before = (asset_types ?? []).map(({ id, name_i18n }, index) => ({
        id: asset_request_types?.[index]?.id,
        label: name_i18n,
        value: id,
      }));
      // A request that is filed as a new one has no entries in the service yet.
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
