import { addressRecord } from '../attendanceRecords.ts';
import { addressProof, identityPapers } from '../documents.ts';
import { companyOf, getPerson, type Person } from '../people.ts';
import type { World } from '../World.ts';
import { dateOf, translated, type Words, words } from '../words.ts';
import {
  BUSINESS_UNITS,
  banksOf,
  departmentsOf,
  EMPLOYMENT_TYPES,
  find,
  GRADES,
  NATIONALITIES,
} from './directory.ts';
import { personalFileOf } from './personalFile.ts';

const STATES: Record<string, Words> = {
  Male: words('Male', 'ذكر'),
  Female: words('Female', 'أنثى'),
  Single: words('Single', 'أعزب'),
  Married: words('Married', 'متزوج'),
  Divorced: words('Divorced', 'مطلق'),
  Muslim: words('Muslim', 'مسلم'),
  'Non-Muslim': words('Non-Muslim', 'غير مسلم'),
};

function splitName(name: string) {
  const [last = '', ...others] = name.split(' ').reverse();
  return { first: others.reverse().join(' ') || name, last };
}

/** What may be written in the papers of somebody's identity. */
const identityRecord = (world: World, person: Person) => ({
  document_number: person.identityNumber,
  iqama_expiry_date_ar: personalFileOf(world, person).identityExpiry,
});

/** Identity, address and place in the company. */
export function personRecordInFull(world: World, person: Person) {
  const file = personalFileOf(world, person);
  const { national_short_address: _short, ...address } = file.address;
  const company = companyOf(world, person);
  const english = splitName(person.name.en);
  const arabic = splitName(person.name.ar);
  const gender = person.gender === 'male' ? 'Male' : 'Female';
  const nationality = NATIONALITIES.find(({ name }) => name.en === person.nationality);
  const isSaudi = person.nationality === 'Saudi';
  const department = departmentsOf(world, person).find(
    ({ name }) => name.en === person.department.en,
  );
  const place = company.places.find(({ id }) => id === person.workplaceId);
  const manager = person.managerId === null ? null : getPerson(world, person.managerId);
  return {
    code: person.code,
    first_name: words(english.first, arabic.first),
    last_name: words(english.last, arabic.last),
    full_name_en: person.name.en,
    full_name_ar: person.name.ar,
    avatar: person.avatar,
    gender,
    gender_i18n: STATES[gender],
    marital_status: file.maritalStatus,
    marital_status_i18n: STATES[file.maritalStatus],
    email: person.email,
    date_of_birth: dateOf(person.dateOfBirth),
    telephone: person.phone,
    country_phone_code: file.phoneCode,
    entity_country_code: company.country.code,
    can_apply_for_info_change_request: !person.isSuperAdmin,
    identification_info: {
      nationality_id: nationality?.id ?? null,
      nationality_i18n: nationality?.name ?? null,
      religion: file.religion,
      religion_i18n: STATES[file.religion],
      document_type: isSaudi ? 2 : 1,
      document_type_i18n: isSaudi
        ? words('National identity card', 'الهوية الوطنية')
        : words('Iqama', 'إقامة'),
      ...identityRecord(world, person),
    },
    address,
    joining_date: dateOf(person.joiningDate),
    job_title: translated(person.jobTitle),
    employment_type: translated(find(EMPLOYMENT_TYPES, file.employmentTypeId)),
    department: department ? translated(department) : null,
    business_unit: translated(find(BUSINESS_UNITS, file.businessUnitId)),
    grade: translated(find(GRADES, file.gradeId)),
    location: place ? addressRecord(place) : null,
    line_manager: manager && { name_i18n: manager.name },
    organization_entity: person.entityId === null ? null : { id: person.entityId },
  };
}

/** The papers that prove identity and address, with what is written in them. */
export const documentsRecord = (world: World, person: Person) => ({
  can_apply_for_info_change_request: !person.isSuperAdmin,
  identification_info: { ...identityRecord(world, person), ...identityPapers(world, person) },
  address: {
    ...personalFileOf(world, person).address,
    proof_attachment: addressProof(world, person),
  },
});

/** How the salary reaches somebody. */
export function paymentRecord(world: World, person: Person) {
  const { bank } = personalFileOf(world, person);
  return {
    currency: { code: companyOf(world, person).currency.code },
    payment_details: {
      payment_type: 'Bank',
      salary_type: bank.salaryType,
      bank_name_i18n: find(banksOf(bank.countryType), bank.id).name,
      bank_country_type: { id: bank.countryType },
      iban: bank.iban,
      account_number: bank.cardNumber,
    },
  };
}
