/*
 * Checks a newcomer's answers against the template assigned to them and carries out HR's decision.
 * submit goes through all steps of the template before it files anything and then marks the person
 * as ready for review. decideOnboarding either copies filed answers into the profile or assigns a
 * correction template, against which the next submit is checked. Answers stay filed between such
 * rounds, so approval still finds the steps that were right the first time.
 */
import { companyOf, findRole, type Person } from '../people.ts';
import { changeProfile } from '../profiles/changeProfile.ts';
import { Misuse } from '../Refusal.ts';
import { type World, worldState } from '../World.ts';
import { type Words, words } from '../words.ts';
import { addCorrection, type TemplateStep, templateOf } from './templates.ts';

export type Answers = Record<string, unknown>;

const getFiled = worldState(() => new Map<number, Answers>());

/** What somebody has sent so far; a corrected step replaces the earlier one. */
export const filedBy = (world: World, { id }: Person): Answers => getFiled(world).get(id) ?? {};

/**
 * These steps are answered with lists of rows, under the key given here; the others are objects
 * under the step's own key.
 */
const LISTS: Record<string, string> = {
  additional_info: 'custom_field_employees_attributes',
  employee_docs: 'employee_docs',
};

const isRecord = (value: unknown): value is Answers =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Dates with Arabic digits are refused. */
const DAY = /^\d{4}-\d{2}-\d{2}$/;

/**
 * Demanded only from people whose company is in Kuwait, even though the template marks the
 * governorate as required.
 */
const KUWAIT_ONLY = ['governorate', 'paci_number'];

/**
 * In an object only undefined counts as unanswered. In a list a row must carry the field's id,
 * compared as text because template keys are text.
 */
function isAnswered(step: string, field: string, part: unknown): boolean {
  if (isRecord(part)) return part[field] !== undefined;
  const id = step === 'employee_docs' ? 'employment_file_type_id' : 'custom_field_id';
  return Array.isArray(part) && part.some((row: Answers) => String(row[id]) === field);
}

/** Returns the first thing that HR would not accept in a step. */
function findFault(world: World, person: Person, step: TemplateStep, answers: Answers) {
  // Undefined if nothing was sent for the step; that passes as long as the step has no required
  // field.
  const part = answers[LISTS[step.key] ?? step.key];
  // What a person can put right comes back as words to show; what a client should never send
  // throws a Misuse.
  const missing = step.fields.find(
    ({ key, required, mandatory }) =>
      (required || mandatory) &&
      !(KUWAIT_ONLY.includes(key) && companyOf(world, person).country.code !== 'KW') &&
      !isAnswered(step.key, key, part),
  );
  if (missing) {
    return words(`"${missing.label.en}" is missing.`, `"${missing.label.ar}" مطلوب.`);
  }
  if (step.key in LISTS) {
    if (part !== undefined && !Array.isArray(part)) throw new Misuse(`${step.key} must be a list`);
    return undefined;
  }
  const record = part ?? {};
  if (!isRecord(record)) throw new Misuse(`${step.key} must be an object`);
  // Hidden fields have neither flag, so sending one throws. country_phone_code is in no template
  // and has to be let through by name.
  const asked = step.fields.filter(({ visibility, mandatory }) => visibility || mandatory);
  const names = [...asked.map(({ key }) => key), 'country_phone_code'];
  for (const [name, value] of Object.entries(record)) {
    if (!names.includes(name)) throw new Misuse(`${step.key} doesn't ask for "${name}"`);
    // Fields whose names end in _hijri or _ar don't match, so Hijri dates escape this pattern.
    if (/_date$|_birth$/.test(name) && !DAY.test(String(value))) {
      throw new Misuse(`${step.key}.${name}: "${value}" is no day`);
    }
  }
  const { passport_issue_date: issued, passport_expiry_date: expires } = record;
  // Both have passed the day pattern, so text order is date order; the same day for both is a
  // fault too.
  if (issued && expires && String(expires) <= String(issued)) {
    return words(
      'The passport expires before it was issued.',
      'تاريخ انتهاء الجواز يسبق تاريخ إصداره.',
    );
  }
  return undefined;
}

export function findStepFault(world: World, person: Person, key: string, answers: Answers) {
  const template = templateOf(world, person.onboarding.templateId);
  const step = template.find((candidate) => candidate.key === key);
  if (!step) throw new Misuse(`The template has no step "${key}"`);
  return findFault(world, person, step, answers);
}

const PROFILE_FIELDS = [
  'full_name_en',
  'full_name_ar',
  'nationality_id',
  'telephone',
  'country_phone_code',
  'gender',
  'marital_status',
  'religion',
  'date_of_birth',
  'document_number',
  'iqama_expiry_date_ar',
  'building_number',
  'street_name',
  'district',
  'saudi_city',
  'saudi_postal_code',
];

/** Submits all steps together for HR's decision. Returns what is wrong, if anything. */
export function submit(world: World, person: Person, answers: Answers): Words | undefined {
  // The first fault ends the call with nothing filed and the status unchanged.
  for (const step of templateOf(world, person.onboarding.templateId)) {
    const fault = findFault(world, person, step, answers);
    if (fault) return fault;
  }
  const given = Object.entries(answers).filter(([, part]) => String(part) !== '');
  // Merging by step lets a correction be sent alone: approve later reads the other steps from the
  // earlier round.
  getFiled(world).set(person.id, { ...filedBy(world, person), ...Object.fromEntries(given) });
  person.onboarding.status = 'ready_for_review';
  return undefined;
}

/** What was sent becomes the profile, and the person is let in. */
function approve(world: World, person: Person) {
  const { personal_info, id_iqama, address } = filedBy(world, person);
  // PROFILE_FIELDS decides what gets through: street_name does, personal_email stays in the filed
  // answers only.
  const known = Object.entries({
    ...(personal_info ?? {}),
    ...(id_iqama ?? {}),
    ...(address ?? {}),
  });
  const { photo_attachment: photo } = (personal_info ?? {}) as {
    photo_attachment?: { data: string; filename: string };
  };
  changeProfile(world, person, {
    ...Object.fromEntries(known.filter(([name]) => PROFILE_FIELDS.includes(name))),
    ...(photo && { avatar: photo.data, avatar_file_name: photo.filename }),
  });
  person.onboarding = { isActive: false, status: null, templateId: null };
}

/** How HR decides: "approve", or the step that is to be corrected with the reason. */
type OnboardingDecision = 'approve' | { step: string; reason: string };

/**
 * Decisions are keyed by role and applied in turn, so if one throws, those before it remain in
 * force.
 */
export function decideOnboarding(world: World, decisions: Record<string, OnboardingDecision>) {
  for (const [role, decision] of Object.entries(decisions)) {
    const person = findRole(world, role);
    if (decision === 'approve') {
      approve(world, person);
    } else {
      const { step, reason } = decision;
      // HR gives a single text, which serves for both languages.
      const templateId = addCorrection(world, step, words(reason, reason));
      person.onboarding = { isActive: true, status: 'pending', templateId };
    }
  }
}
