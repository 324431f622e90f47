import { z } from 'zod';
import { type Asset, assetRecord, assetsOf, takeBackAssets } from '../../assets.ts';
import { refuse } from '../../Refusal.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';
import { taskRecords } from '../tasks.ts';

export type AssetClearanceFacts = { assets: Asset[] };

export const assetClearance = defineKind<AssetClearanceFacts>({
  type: 'AssetClearRequest',
  name: words('Return of assets', 'إخلاء عهدة'),
  form: defineForm({
    address: '/employees/:id/asset_clear_requests',
    root: 'asset_clear_request',
    fields: z.object({ asset_ids: z.array(z.number()) }),
    read: (world, person, { asset_ids }) => {
      const assets = assetsOf(world, person).filter(({ id }) => asset_ids.includes(id));
      if (assets.length === 0 || assets.length < asset_ids.length) {
        refuse(words('Choose assets that you hold.', 'اختر من العهد التي بحوزتك.'));
      }
      return { assets };
    },
  }),
  record: (_, { facts }) => ({
    is_asset_clear: true,
    assets: facts.assets.map(assetRecord),
  }),
  listed: ['assets'],
  details: (world, request) => ({
    tasks: taskRecords(world, request, { name: words('Take the asset back', 'استلام العهدة') }),
  }),
  onApproved: (world, { personId, facts }) => {
    const ids = facts.assets.map(({ id }) => id);
    takeBackAssets(world, { id: personId }, ids);
  },
});
