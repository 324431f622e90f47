/*
 * Holds the forms for newcomers by version. Each world starts with the company's full template,
 * and addCorrection adds further ones that consist of a single step taken from it. templateOf
 * finds a template by the version kept with the person, and joining.ts reads the flags of its
 * fields to judge the answers. Nothing here alters a stored template: each correction gets a
 * version of its own, so people on other versions keep the form they have.
 */
import { notFound } from '../Refusal.ts';
import { nextId, type World, worldState } from '../World.ts';
import { type Words, words } from '../words.ts';

/**
 * joining.ts demands a field if `required` or `mandatory` is set, and accepts it in an object step
 * if `visibility` or `mandatory` is set.
 */
type TemplateField = {
  /**
   * Text even for the numbered fields of the list steps, since isAnswered compares a row's id as
   * text.
   */
  key: string;
  label: Words;
  /**
   * False for `must` fields as well, so this flag alone doesn't tell whether a field is asked for;
   * `mandatory` has to be read with it.
   */
  visibility: boolean;
  required: boolean;
  mandatory: boolean;
};
/**
 * Field keys need to be unique only within their step, because answers are grouped by step:
 * telephone is in both personal_info and emergency_contact.
 */
export type TemplateStep = { key: string; label: Words; fields: TemplateField[] };

/**
 * `may` sets visibility alone, `should` sets visibility and required, `must` sets mandatory alone,
 * and `hidden` leaves all three false.
 */
type Wish = 'must' | 'should' | 'may' | 'hidden';

/** `must`: every company requires the field; `should`: this company chose to require it. */
const field = (key: string | number, wish: Wish, en: string, ar: string): TemplateField => ({
  key: String(key),
  label: words(en, ar),
  visibility: wish === 'should' || wish === 'may',
  required: wish === 'should',
  mandatory: wish === 'must',
});

/**
 * The keys are tied to joining.ts. Renaming a field such as street_name needs the same change in
 * PROFILE_FIELDS, or its value no longer reaches the profile; a step answered with a list needs
 * its entry in LISTS.
 */
const COMPANY_TEMPLATE: TemplateStep[] = [
  {
    key: 'personal_info',
    label: words('Personal info', 'البيانات الشخصية'),
    fields: [
      field('photo_attachment', 'may', 'Photo', 'الصورة الشخصية'),
      field('full_name_en', 'must', 'Full name in English', 'الاسم الكامل بالإنجليزية'),
      field('full_name_ar', 'should', 'Full name in Arabic', 'الاسم الكامل بالعربية'),
      field('nationality_id', 'should', 'Nationality', 'الجنسية'),
      field('personal_email', 'may', 'Personal email', 'البريد الإلكتروني الشخصي'),
      field('telephone', 'should', 'Phone number', 'رقم الجوال'),
      field('gender', 'may', 'Gender', 'الجنس'),
      field('marital_status', 'may', 'Marital status', 'الحالة الاجتماعية'),
      field('religion', 'hidden', 'Religion', 'الديانة'),
      field('date_of_birth', 'should', 'Birthdate', 'تاريخ الميلاد'),
    ],
  },
  {
    key: 'passport',
    label: words('Passport', 'جواز السفر'),
    fields: [
      field('passport_number', 'should', 'Passport number', 'رقم جواز السفر'),
      field('passport_issue_place', 'may', 'Issue place', 'مكان الإصدار'),
      field('passport_issue_date', 'may', 'Issue date', 'تاريخ الإصدار'),
      field('passport_expiry_date', 'may', 'Expiry date', 'تاريخ الانتهاء'),
      field('passport_attachments', 'should', 'A photo of the passport', 'صورة جواز السفر'),
    ],
  },
  {
    key: 'id_iqama',
    label: words('ID/Iqama', 'الهوية/الإقامة'),
    fields: [
      field('document_number', 'may', 'ID or Iqama number', 'رقم الهوية أو الإقامة'),
      field('iqama_issue_place', 'may', 'Issue place', 'مكان الإصدار'),
      field('iqama_issue_date', 'hidden', 'Issue date', 'تاريخ الإصدار'),
      field('iqama_expiry_date', 'may', 'Expiry date', 'تاريخ الانتهاء'),
      field('iqama_issue_date_hijri', 'hidden', 'Issue date (Hijri)', 'تاريخ الإصدار (هجري)'),
      field('iqama_expiry_date_ar', 'may', 'Expiry date (Hijri)', 'تاريخ الانتهاء (هجري)'),
      field('id_iqama_attachments', 'may', 'A photo of the ID', 'صورة الهوية'),
    ],
  },
  {
    key: 'address',
    label: words('National address', 'العنوان الوطني'),
    fields: [
      field('building_number', 'may', 'Building number', 'رقم المبنى'),
      field('street_name', 'should', 'Street', 'الشارع'),
      field('district', 'may', 'District', 'الحي'),
      field('saudi_city', 'should', 'City', 'المدينة'),
      field('saudi_postal_code', 'may', 'Postal code', 'الرمز البريدي'),
      field('national_short_address', 'may', 'Short address', 'العنوان المختصر'),
      field('governorate', 'should', 'Governorate', 'المحافظة'),
      field('paci_number', 'may', 'PACI No.', 'الرقم الآلي للعنوان'),
      field('proof_attachment', 'may', 'Proof of address', 'إثبات العنوان'),
    ],
  },
  {
    key: 'address_in_home',
    label: words('Address in home country', 'العنوان في بلدك'),
    fields: [
      field('home_address1', 'hidden', 'Address', 'العنوان'),
      field('home_city', 'hidden', 'Town/city', 'المدينة'),
      field('home_country', 'hidden', 'Country', 'الدولة'),
    ],
  },
  {
    key: 'emergency_contact',
    label: words('Emergency contact', 'جهة الاتصال للطوارئ'),
    fields: [
      field('name', 'should', 'Name', 'الاسم'),
      field('relationship', 'may', 'Relationship', 'صلة القرابة'),
      field('address', 'hidden', 'Address', 'العنوان'),
      field('telephone', 'should', 'Phone', 'الهاتف'),
    ],
  },
  {
    key: 'additional_info',
    label: words('A few more things', 'أمور أخرى'),
    fields: [
      field(1, 'may', 'Shirt size', 'مقاس القميص'),
      field(2, 'may', 'Languages', 'اللغات'),
      field(3, 'may', 'Years of experience', 'سنوات الخبرة'),
      field(4, 'may', 'Do you need a parking space?', 'هل تحتاج إلى موقف سيارة؟'),
      field(5, 'may', 'Anything we should know', 'ما الذي ينبغي أن نعرفه؟'),
    ],
  },
  {
    key: 'employee_docs',
    label: words('Documents', 'المستندات'),
    fields: [
      field(1, 'should', 'Highest degree', 'أعلى شهادة'),
      field(2, 'may', 'Driving licence', 'رخصة القيادة'),
      field(3, 'hidden', 'Health certificate', 'الشهادة الصحية'),
    ],
  },
];

/**
 * Corrections are stored in the same map under ids from nextId, so this number must stay apart
 * from those.
 */
const COMPANY_VERSION = 1;

/**
 * Each world has a map of its own, but the company's steps in it are one shared array; changing a
 * step in place would show in all worlds.
 */
const getTemplates = worldState(
  () => new Map<number, TemplateStep[]>([[COMPANY_VERSION, COMPANY_TEMPLATE]]),
);

/**
 * Somebody without a template has null here, which is looked up as 0; a version that isn't in the
 * map ends in notFound.
 */
export const templateOf = (world: World, version: number | null): TemplateStep[] =>
  getTemplates(world).get(version ?? 0) ?? notFound();

/**
 * Makes a template of the one step that is to be corrected, with the reason in its title. Returns
 * its version.
 */
export function addCorrection(world: World, stepKey: string, reason: Words): number {
  // Searches the company's template, not the person's current one, so a second correction of a
  // step starts from the plain label instead of adding one reason to another.
  const step = COMPANY_TEMPLATE.find(({ key }) => key === stepKey) ?? notFound();
  const version = nextId(world);
  // A reason "The photo is blurred" for the passport step gives "Passport: The photo is blurred".
  const label = words(`${step.label.en}: ${reason.en}`, `${step.label.ar}: ${reason.ar}`);
  // The spread makes a new step for the new label; setting the label on the found step would
  // retitle it in the full form. The fields are shared, so the correction asks for all of them
  // again.
  getTemplates(world).set(version, [{ ...step, label }]);
  return version;
}
