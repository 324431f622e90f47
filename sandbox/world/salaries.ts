/*
 * Derives a monthly salary from the person's id alone, so the same person is paid the same on each
 * call.
 */
import { companyOf, type Person } from './people.ts';
import type { World } from './World.ts';
import { words } from './words.ts';

/** What somebody is paid each month. */
export function salaryOf(world: World, person: Person) {
  // Id 10 gives 8000 + 3 * 500 = 9500, then 2375 for housing, 950 for transport and 150 for
  // mobile: 12975 in total.
  const basic = 8000 + (person.id % 7) * 500;
  const components = [
    { name: words('Basic salary', 'الراتب الأساسي'), amount: basic },
    { name: words('Housing allowance', 'بدل السكن'), amount: basic / 4 },
    { name: words('Transportation allowance', 'بدل المواصلات'), amount: basic / 10 },
    { name: words('Mobile allowance', 'بدل الجوال'), amount: 150 },
  ];
  return {
    basic,
    components,
    total: components.reduce((sum, { amount }) => sum + amount, 0),
    currency: companyOf(world, person).currency.code,
  };
}
