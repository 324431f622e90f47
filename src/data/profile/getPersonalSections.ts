/*
 * Turns a profile into titled sections of label and value pairs. General, identification and
 * address details come first, and bank details follow only when the salary is paid to a bank. A
 * part that is missing from the profile leaves its rows in place with undefined values.
 */
import type { TranslationKey } from '@/i18n/i18n';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { type EmployeeProfile, isPaidToIban } from './EmployeeProfile';
import { isKuwaitEntity, KUWAIT_ADDRESS_FIELDS } from './kuwaitAddress';

export type PersonalSection = {
  title: TranslationKey;
  rows: (readonly [title: TranslationKey, value: string | number | null | undefined])[];
};

/** All personal information about an employee, in the order in which it is shown. */
export function getPersonalSections(profile: EmployeeProfile): PersonalSection[] {
  const { identification_info, address, payment_details, telephone, country_phone_code } = profile;
  // The country of the employing entity decides about the Kuwaiti rows, not the address itself.
  // For another or an unknown country they are left out altogether.
  const kuwaitFields = isKuwaitEntity(profile.entity_country_code) ? KUWAIT_ADDRESS_FIELDS : [];
  // The telephone row needs both the calling code and the number, and shows "-" if either is
  // missing. The template string joins them as text even if they arrive as numbers.
  const sections: PersonalSection[] = [
    {
      title: 'general',
      rows: [
        ['employee_ID', profile.code],
        ['first_name', profile.first_name],
        ['last_name', profile.last_name],
        ['gender', profile.gender_i18n],
        ['working_email', profile.email],
        ['marital_status', profile.marital_status_i18n],
        ['birthdate', profile.date_of_birth],
        [
          'telephone',
          telephone && country_phone_code
            ? keepLeftToRight(`${country_phone_code}${telephone}`)
            : '-',
        ],
      ],
    },
    {
      title: 'identification',
      rows: [
        ['nationality', identification_info?.nationality_i18n],
        ['religion', identification_info?.religion_i18n],
        ['id_type', identification_info?.document_type_i18n],
        ['id_number', identification_info?.document_number],
        ['id_expiry_date', identification_info?.iqama_expiry_date_ar],
      ],
    },
    {
      title: 'address',
      rows: [
        ['building_number', address?.building_number],
        ['street_name', address?.street_name],
        ['district', address?.district],
        ['city', address?.saudi_city],
        ['postal_code', address?.saudi_postal_code],
        ...kuwaitFields.map(({ key, label }) => [label, address?.[key]] as const),
      ],
    },
  ];
  // Without payment details, as when the viewer may not see the salary, this is false and the
  // section is left out. Otherwise its second row is either the IBAN or the salary card number,
  // depending on `salary_type`.
  if (payment_details?.payment_type === 'Bank') {
    sections.push({
      title: 'bank_details',
      rows: [
        ['bank_name', payment_details.bank_name_i18n],
        isPaidToIban(payment_details)
          ? ['iban', payment_details.iban]
          : ['salary_card_number', payment_details.account_number],
      ],
    });
  }
  return sections;
}
