import type { Person } from './people.ts';
import { notFound } from './Refusal.ts';
import { nextId, type World, worldState } from './World.ts';
import { type Words, words } from './words.ts';

export const ASSET_TYPES = [
  { id: 1, name: words('Laptop', 'حاسوب محمول') },
  { id: 2, name: words('Phone', 'هاتف') },
  { id: 3, name: words('Monitor', 'شاشة') },
  { id: 4, name: words('Headset', 'سماعة رأس') },
  { id: 5, name: words('Access card', 'بطاقة دخول') },
];

export type Asset = { id: number; code: string; name: Words };

export const findAssetType = (id: number) =>
  ASSET_TYPES.find((type) => type.id === id) ?? notFound();

const getHoldings = worldState(() => new Map<number, Asset[]>());

function makeAsset(world: World, typeId: number): Asset {
  const id = nextId(world);
  return { id, code: `A-${id}`, name: findAssetType(typeId).name };
}

/** What the company lent somebody; everybody begins with a laptop and a phone. */
export function assetsOf(world: World, { id }: Pick<Person, 'id'>): Asset[] {
  const holdings = getHoldings(world);
  const held = holdings.get(id) ?? [makeAsset(world, 1), makeAsset(world, 2)];
  holdings.set(id, held);
  return held;
}

export function lendAsset(world: World, person: Pick<Person, 'id'>, typeId: number) {
  assetsOf(world, person).push(makeAsset(world, typeId));
}

export function takeBackAssets(world: World, person: Pick<Person, 'id'>, ids: readonly number[]) {
  const kept = assetsOf(world, person).filter(({ id }) => !ids.includes(id));
  getHoldings(world).set(person.id, kept);
}

export const assetRecord = ({ id, code, name }: Asset) => ({
  id,
  code,
  name,
  name_i18n: name,
  name_en: name.en,
  name_ar: name.ar,
});
