/*
 * Keeps one list per person of the assets lent to them, where a null returnedOn alone marks what
 * they still hold. The list is made up the first time somebody's history is asked for, and lending
 * and taking back both go through that history, so the initial assets exist before any change. The
 * record functions only reshape an asset for clients.
 */
import { today } from './attendance.ts';
import { addDays, type Day } from './days.ts';
import type { Person } from './people.ts';
import { notFound } from './Refusal.ts';
import { nextId, type World, worldState } from './World.ts';
import { type Words, words } from './words.ts';

const type = (id: number, icon: string, name: Words, brand: string) => ({ id, icon, name, brand });

/**
 * assetHistoryOf refers to ids 1 and 2 by number, so the laptop and the phone must keep them.
 */
export const ASSET_TYPES = [
  type(1, 'laptop', words('Laptop', 'حاسوب محمول'), 'Latitude 7450'),
  type(2, 'mobile', words('Phone', 'هاتف'), 'Galaxy S24'),
  type(3, 'monitor', words('Monitor', 'شاشة'), 'UltraSharp 27'),
  type(4, 'box', words('Headset', 'سماعة رأس'), 'Evolve2 65'),
  type(5, 'card', words('Access card', 'بطاقة دخول'), ''),
];

export type Asset = {
  id: number;
  code: string;
  name: Words;
  typeId: number;
  lentOn: Day;
  /** null while somebody has it. */
  returnedOn: Day | null;
  comment: Words | null;
};

export const findAssetType = (id: number) =>
  ASSET_TYPES.find((type) => type.id === id) ?? notFound();

const getHoldings = worldState(() => new Map<number, Asset[]>());

function makeAsset(world: World, typeId: number, more: Partial<Asset> = {}): Asset {
  // The code follows from the id, so id 57 gives A-57. Values in more win over the defaults, but
  // another id given there would not change the code.
  const id = nextId(world);
  const { name } = findAssetType(typeId);
  return {
    id,
    code: `A-${id}`,
    name,
    typeId,
    lentOn: today(world),
    returnedOn: null,
    comment: null,
    ...more,
  };
}

/** All that the company ever lent somebody; everybody has a laptop and a phone, and once had another phone. */
export function assetHistoryOf(world: World, { id }: Pick<Person, 'id'>): Asset[] {
  const holdings = getHoldings(world);
  const day = (count: number) => addDays(today(world), count);
  // The days count back from the day of the first call and stay fixed afterwards. The old phone
  // came back 121 days ago and the present one was lent 120 days ago, so the two don't overlap.
  const known = holdings.get(id) ?? [
    makeAsset(world, 1, { lentOn: day(-400) }),
    makeAsset(world, 2, { lentOn: day(-120) }),
    makeAsset(world, 2, {
      lentOn: day(-900),
      returnedOn: day(-121),
      comment: words('The screen was cracked.', 'الشاشة مكسورة.'),
    }),
  ];
  // The stored array itself is returned, not a copy; lendAsset relies on that when it adds to it.
  holdings.set(id, known);
  return known;
}

/** What somebody has now. */
export const assetsOf = (world: World, person: Pick<Person, 'id'>): Asset[] =>
  assetHistoryOf(world, person).filter(({ returnedOn }) => returnedOn === null);

export function lendAsset(world: World, person: Pick<Person, 'id'>, typeId: number) {
  assetHistoryOf(world, person).unshift(makeAsset(world, typeId));
}

export function takeBackAssets(world: World, person: Pick<Person, 'id'>, ids: readonly number[]) {
  // assetsOf gives a new array of the same asset objects, so setting the date here changes the
  // history. Ids of assets that were returned earlier are passed over and keep their first date.
  for (const asset of assetsOf(world, person)) {
    if (ids.includes(asset.id)) asset.returnedOn = today(world);
  }
}

export const assetRecord = ({ id, code, name }: Asset) => ({
  id,
  code,
  name_i18n: name,
});

const ALLOCATED = words('Allocated', 'مسلّمة');
const RETURNED = words('Returned', 'معادة');

/** An asset as the profile shows it. */
export function holdingRecord({ id, code, name, typeId, lentOn, returnedOn, comment }: Asset) {
  const { brand, icon } = findAssetType(typeId);
  return {
    id,
    asset: { name_i18n: name, brand, serial_number: code, type: { icon } },
    status: returnedOn ? 'returned' : 'allocated',
    status_i18n: returnedOn ? RETURNED : ALLOCATED,
    allocation_date: lentOn,
    deallocation_date: returnedOn,
    comment,
  };
}
