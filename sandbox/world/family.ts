import type { Person } from './people.ts';
import { words } from './words.ts';

/** A spouse and two children who carry the employee's family name. */
export function familyOf({ id, name }: Person) {
  const lastName = { en: name.en.split(' ').at(-1), ar: name.ar.split(' ').at(-1) };
  const members = [
    ['Reem', 'ريم', 'spouse'],
    ['Faisal', 'فيصل', 'son'],
    ['Jood', 'جود', 'daughter'],
  ];
  return members.map(([en, ar, relation], index) => ({
    id: id * 10 + index,
    name_i18n: words(`${en} ${lastName.en}`, `${ar} ${lastName.ar}`),
    relation,
  }));
}
