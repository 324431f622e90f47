/*
 * Derives the same four relatives for any employee from a fixed list, adding the employee's last
 * name and numbers based on their id. Nothing is stored, so repeated calls agree.
 */
import type { Person } from './people.ts';
import { type Words, words } from './words.ts';

/**
 * The position in this list goes into each relative's ids, so reordering it changes them.
 */
const MEMBERS = [
  { name: words('Reem', 'ريم'), relation: 'spouse', gender: 'Female', birthday: '1994-02-11' },
  { name: words('Faisal', 'فيصل'), relation: 'son', gender: 'Male', birthday: '2016-06-03' },
  { name: words('Jood', 'جود'), relation: 'daughter', gender: 'Female', birthday: '2020-10-22' },
  {
    name: words('Mohammed bin Abdulaziz bin Abdulrahman', 'محمد بن عبدالعزيز بن عبدالرحمن'),
    relation: 'parent',
    gender: 'Male',
    birthday: '1961-08-19',
  },
];

export const RELATIONS: Record<string, Words> = {
  spouse: words('Spouse', 'الزوج/الزوجة'),
  son: words('Son', 'ابن'),
  daughter: words('Daughter', 'ابنة'),
  parent: words('Parent', 'أحد الوالدين'),
};

/** A spouse, two children and a father who carry the employee's family name. */
export function familyOf({ id, name, identityNumber }: Person) {
  // Takes the last word of each name; a name of one word serves as the last name itself.
  const lastName = words(name.en.split(' ').at(-1) ?? '', name.ar.split(' ').at(-1) ?? '');
  // Employee 12 gets relatives 120 to 123. The factor 10 leaves room for ten members before the
  // ids of neighbouring employees collide.
  return MEMBERS.map(({ name: firstName, relation, gender, birthday }, index) => ({
    id: id * 10 + index,
    name_i18n: words(`${firstName.en} ${lastName.en}`, `${firstName.ar} ${lastName.ar}`),
    first_name: firstName.en,
    last_name: lastName.en,
    relation,
    gender,
    date_of_birth: birthday,
    id_number: `${identityNumber.slice(0, -1)}${index}`,
  }));
}
