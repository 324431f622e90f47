import { test as base, expect } from '@playwright/test';
import type { WorldPlan } from '../../sandbox/service/worlds.ts';
import { JourneyWorld, type Role } from '../world.ts';
import { findBundle } from './buildBundle.ts';
import type { PhonePlan } from './device/PhonePlan.ts';
import { type Phone, startPhone } from './startPhone.ts';

export { expect };

type Holder = {
  /** If left out, nobody is signed in. */
  role?: Role;
  locale?: 'en' | 'ar';
  isFirstGeneration?: boolean;
};

type Fixtures = {
  /** Initial state of the journey's world. */
  plan: WorldPlan;
  world: JourneyWorld;
  /** Starts a phone for this person, with the client open. */
  openPhone: (holder?: Holder) => Promise<Phone>;
};

const FIRST_GENERATION = JSON.stringify({ state: { isRedesignEnabled: false }, version: 0 });

/** Returns the storage that an earlier session of this person would have left. */
async function recall(
  world: JourneyWorld,
  { role, locale = 'en', isFirstGeneration }: Holder,
): Promise<Pick<PhonePlan, 'keychain' | 'stores'>> {
  const look: PhonePlan['stores'] = isFirstGeneration
    ? { storePersist: { 'redesign-switch': FIRST_GENERATION } }
    : {};
  if (!role) return { keychain: {}, stores: { persist: { locale }, ...look } };
  const { token, slug, region } = await world.openSession(role);
  return {
    // Without this encryption key, the client couldn't read the stored session.
    keychain: { 'raziziru.storage:secret': 'k'.repeat(32) },
    stores: {
      profile: { access_token: token },
      persist: { slug, client_env: region, locale },
      ...look,
    },
  };
}

/** Every journey has a world of its own, and fails if one of its phones has recorded a fault. */
export const test = base.extend<Fixtures>({
  plan: [{}, { option: true }],
  world: async ({ plan }, use, info) => {
    const world = new JourneyWorld(`phone-${info.testId.slice(-20)}`);
    await world.create(plan);
    await use(world);
  },
  openPhone: async ({ plan, world }, use) => {
    const phones: Phone[] = [];
    await use(async (holder = {}) => {
      const phone = startPhone({
        bundle: findBundle(),
        port: process.env.SANDBOX_PORT ?? '',
        world: new URL(world.address).host,
        now: plan.now === undefined ? undefined : Number(new Date(plan.now)),
        isRightToLeft: holder.locale === 'ar',
        ...(await recall(world, holder)),
      });
      phones.push(phone);
      return phone;
    });
    const faults = await Promise.all(phones.map((phone) => phone.takeFaults()));
    for (const phone of phones) phone.end();
    expect(faults.flat(), 'what a phone would complain of').toEqual([]);
  },
});
