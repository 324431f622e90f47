/*
 * Settings of the form for giving assets back, which turn stored assets into choices and choices
 * into ids for the service.
 */
import type { Choice } from '@/components/fields/MultiSelect/selection';
import {
  type Asset,
  assetClearRequestPost,
  assetClearRequestUpdate,
} from '@/data/requests/asset/assetRequestActions';
import type { RequestFormSettings } from '../../form/RequestFormSettings';

export const assetClearanceForm: RequestFormSettings<
  { assets: Choice[] },
  { asset_clear_request: object }
> = {
  page: 'AssetsClearSubmitReq',
  empty: { assets: [] },
  takeOver: (request) => ({
    assets: ((request.assets ?? []) as Asset[]).map(({ id, name_i18n }) => ({
      value: id,
      label: name_i18n,
    })),
  }),
  // Sends the full list of picked ids, also on an update, so unlike assetForm it needs no `before`
  // list to compare with.
  getBody: ({ assets, reason }, attachments) => ({
    asset_clear_request: { asset_ids: assets.map(({ value }) => value), reason, attachments },
  }),
  create: assetClearRequestPost,
  update: assetClearRequestUpdate,
  stays: { afterUpdate: 2000 },
};
