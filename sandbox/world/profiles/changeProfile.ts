/*
 * Applies the changes a client sends to a person and to the personal file beside it. The portrait
 * is handled first, then the other fields in the order sent: address fields go straight into the
 * file, the rest through a table of setters. Changes are written at once, so those made before a
 * refused field stay.
 */
import { companyOf, type Person } from '../people.ts';
import { Misuse, notFound } from '../Refusal.ts';
import type { World } from '../World.ts';
import { Words, type Written, words } from '../words.ts';
import { departmentsOf, find, jobTitlesOf, NATIONALITIES } from './directory.ts';
import { type Address, changePortrait, personalFileOf } from './personalFile.ts';

type Value = Written | number | null;
export type Changes = Record<string, Value>;

const ADDRESS_FIELDS = new Set<keyof Address>([
  'building_number',
  'street_name',
  'district',
  'saudi_city',
  'saudi_postal_code',
  'national_short_address',
  'governorate',
  'area',
  'block',
  'paci_number',
]);

/** What can be changed of a person, by the name under which clients send it. */
export function changeProfile(world: World, person: Person, changes: Changes) {
  const file = personalFileOf(world, person);
  // The same object as in the file, so assigning to it changes the file.
  const { bank } = file;
  const getFirst = (name: string) => name.trim().split(/\s+/)[0] ?? '';
  // The first name is derived again at each renaming. The setters read the other language when
  // they run, so an English and an Arabic name sent together are both kept.
  const rename = (name: Words) =>
    Object.assign(person, { name, firstName: words(getFirst(name.en), getFirst(name.ar)) });
  // A setter receives the raw value and its text; null arrives as an empty text. Fields chosen
  // from a list use the raw id.
  const setters: Record<string, (value: Value, text: string) => void> = {
    full_name_en: (_, text) => rename(words(text, person.name.ar)),
    full_name_ar: (_, text) => rename(words(person.name.en, text)),
    gender: (_, text) => Object.assign(person, { gender: text === 'Male' ? 'male' : 'female' }),
    marital_status: (_, text) => Object.assign(file, { maritalStatus: text }),
    date_of_birth: (_, text) => Object.assign(person, { dateOfBirth: text }),
    telephone: (_, text) => Object.assign(person, { phone: text }),
    country_phone_code: (_, text) => Object.assign(file, { phoneCode: text }),
    document_number: (_, text) => Object.assign(person, { identityNumber: text }),
    religion: (_, text) => Object.assign(file, { religion: text }),
    iqama_expiry_date_ar: (_, text) => Object.assign(file, { identityExpiry: text }),
    nationality_id: (id) => Object.assign(person, { nationality: find(NATIONALITIES, id).name.en }),
    bank_id: (id) => Object.assign(bank, { id: Number(id) }),
    iban: (_, text) => Object.assign(bank, { iban: text }),
    account_number: (_, text) => Object.assign(bank, { cardNumber: text }),
    job_title_id: (id) => Object.assign(person, { jobTitle: find(jobTitlesOf(world, person), id) }),
    department_id: (id) =>
      Object.assign(person, { department: find(departmentsOf(world, person), id).name }),
    business_unit_id: (id) => Object.assign(file, { businessUnitId: Number(id) }),
    employment_type_id: (id) => Object.assign(file, { employmentTypeId: Number(id) }),
    grade_id: (id) => Object.assign(file, { gradeId: Number(id) }),
    location_id: (id) => {
      // Searches the places of the person's own company, so the id of another company's place ends
      // in `notFound`.
      const place = companyOf(world, person).places.find((one) => one.id === Number(id));
      Object.assign(person, { workplaceId: (place ?? notFound()).id });
    },
  };
  // The portrait needs two fields at once, so they are taken out before the loop, where neither
  // has a setter. An empty avatar leaves the present one.
  const { avatar, avatar_file_name, ...others } = changes;
  if (avatar) changePortrait(world, person, String(avatar), String(avatar_file_name ?? ''));
  for (const [name, value] of Object.entries(others)) {
    if (ADDRESS_FIELDS.has(name as keyof Address)) {
      // A text in two languages is stored as it is; turning it into a string would lose that form.
      const text = value instanceof Words ? value : String(value ?? '');
      Object.assign(file.address, { [name]: text });
      continue;
    }
    const set = setters[name];
    if (!set) throw new Misuse(`Nobody's "${name}" can be changed`);
    set(value, String(value ?? ''));
  }
}
