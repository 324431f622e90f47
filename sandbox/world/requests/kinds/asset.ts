import { z } from 'zod';
import { findAssetType, lendAsset } from '../../assets.ts';
import { refuse } from '../../Refusal.ts';
import { nextId } from '../../World.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';
import { taskRecords } from '../tasks.ts';

/** Each wished asset has an id of its own, with which a change can remove it. */
export type AssetFacts = { wishes: { id: number; typeId: number }[] };

const change = z.object({
  id: z.number().optional(),
  asset_type_id: z.number(),
  _destroy: z.literal(true).optional(),
});

export const asset = defineKind<AssetFacts>({
  type: 'AssetRequest',
  name: words('Asset', 'عهدة'),
  form: defineForm({
    address: '/employees/:id/asset_requests',
    root: 'asset_request',
    fields: z.object({ asset_request_types_attributes: z.array(change).default([]) }),
    read: (world, _, { asset_request_types_attributes: changes }, changed) => {
      const removed = changes.filter(({ _destroy }) => _destroy).map(({ id }) => id);
      const kept = changed?.facts.wishes.filter(({ id }) => !removed.includes(id)) ?? [];
      const added = changes.filter(({ id }) => id === undefined);
      const wishes = [
        ...kept,
        ...added.map(({ asset_type_id }) => ({
          id: nextId(world),
          typeId: findAssetType(asset_type_id).id,
        })),
      ];
      if (wishes.length === 0) {
        refuse(words('Choose at least one asset.', 'اختر عهدة واحدة على الأقل.'));
      }
      return { wishes };
    },
  }),
  record: (_, { facts: { wishes } }) => ({
    is_asset_clear: false,
    asset_types: wishes.map(({ typeId }) => ({
      id: typeId,
      name_i18n: findAssetType(typeId).name,
    })),
    asset_request_types: wishes.map(({ id }) => ({ id })),
  }),
  listed: ['asset_types', 'is_asset_clear'],
  details: (world, request) => ({
    tasks: taskRecords(world, request, { name: words('Hand over the asset', 'تسليم العهدة') }),
  }),
  onApproved: (world, { personId, facts }) => {
    for (const { typeId } of facts.wishes) lendAsset(world, { id: personId }, typeId);
  },
});
