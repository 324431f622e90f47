import type { Person } from '../people.ts';

/** Somebody as the rows of lists show them. */
export const listedPerson = ({ id, code, name, jobTitle, avatar }: Person) => ({
  id,
  code,
  name: name.en,
  name_ar: name.ar,
  job_title_i18n: jobTitle.name,
  avatar,
  avatar_thumb: avatar,
});

/** Somebody as the details of a request show them, with its steps and comments. */
export const requestPerson = (person: Person) => ({
  ...listedPerson(person),
  name_i18n: person.name,
  full_name_i18n: person.name,
  job_title: person.jobTitle.name.en,
});
