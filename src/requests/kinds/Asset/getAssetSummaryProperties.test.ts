/*
 * Checks the text of the asset items in the summary, for assets given back and for kinds asked
 * for.
 */
import { expect, test } from 'vitest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { t } from '@/i18n/i18n';
import { type AssetFacts, getAssetSummaryProperties } from './getAssetSummaryProperties';

const laptop = { id: 1, name: 'Laptop', code: 'A-1' };

// 'Bag' repeats id 1 and is dropped, an asset without a name shows just its code, and a blank name
// vanishes.
test.each<[string, Partial<AssetFacts>, string]>([
  [
    'assets that are given back, each once',
    { is_asset_clear: true, assets: [laptop, { id: 2, code: 'A-2' }, { ...laptop, name: 'Bag' }] },
    'Laptop | A-1\nA-2',
  ],
  ['kinds that are wanted', { asset_types: [{ name: ' Phone ' }, { name: ' ' }] }, 'Phone'],
])('lists %s', (_, facts, value) => {
  const request: RequestDetails & Partial<AssetFacts> = facts;
  // The items have to stay the last property of the summary.
  expect(getAssetSummaryProperties(request, t).at(-1)).toMatchObject({ value });
});
