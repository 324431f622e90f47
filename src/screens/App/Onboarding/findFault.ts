/*
 * Judges the answers of a step and converts their digits for the service. `tidyAnswers` has to run
 * before `findFault`, because Number('١٢') is NaN while Number('12') is 12. `findFault` first
 * settles whether there is an answer at all, and only then checks its format by kind.
 */
import { email } from 'zod';
import { getChosenOptions } from '@/data/onboarding/buildCustomFieldEmployeesAttributes';
import type { StepAnswers } from '@/data/onboarding/createValidationParams';
import { getCompleteFiles, hasValidAttachmentValue } from '@/data/onboarding/employeeDocs';
import { findPhoneFault } from '@/data/profile/findPhoneFault';
import type { TranslationKey } from '@/i18n/i18n';
import { toWesternDigits } from '@/utils/digits';
import { CALLING_CODE, type FieldKind, type StepField } from './StepField';

/** Accepts more than the sign-in does: a private address may contain an apostrophe. */
const isEmail = (text: string) => email().safeParse(text).success;

/**
 * 'text' is absent on purpose: a street name keeps its digits as typed. Converted answers stay
 * strings, so leading zeros survive.
 */
const IN_DIGITS: readonly FieldKind[] = ['code', 'number', 'phone'];

/** Converts numbers to Western digits, which the service requires. */
export const tidyAnswers = (fields: readonly StepField[], answers: StepAnswers): StepAnswers => ({
  ...answers,
  ...Object.fromEntries(
    fields
      .filter(({ kind, name }) => IN_DIGITS.includes(kind) && typeof answers[name] === 'string')
      .map(({ name }) => [name, toWesternDigits(String(answers[name])).trim()]),
  ),
});

/**
 * Being empty depends on the kind: a file without data and a choice marked for removal both count
 * as no answer, although the value itself isn't empty.
 */
function isAnswered({ kind, name }: StepField, answers: StepAnswers): boolean {
  const answer = answers[name];
  if (kind === 'photo' || kind === 'file') return hasValidAttachmentValue(answer);
  if (kind === 'files') return getCompleteFiles(answer).length > 0;
  if (kind === 'choices') return getChosenOptions(answer).length > 0;
  // Null, undefined and mere spaces are unanswered, but 0 is an answer.
  return String(answer ?? '').trim() !== '';
}

/** Returns the error message for the answer to a field, if it is invalid. */
export function findFault(field: StepField, answers: StepAnswers): TranslationKey | undefined {
  const { kind, name, wantedWith, isRequired } = field;
  const answer = String(answers[name] ?? '');
  if (!isAnswered(field, answers)) {
    // With `wantedWith`, the other field's complete files alone decide, and `isRequired` is
    // ignored.
    const isWanted = wantedWith ? getCompleteFiles(answers[wantedWith]).length > 0 : isRequired;
    return isWanted ? 'communcation.required' : undefined;
  }
  if (kind === 'email') return isEmail(answer.trim()) ? undefined : 'invalid_email';
  // Accepts whatever Number can read, so '12.5' and '-3' pass, while '12A' becomes NaN and fails.
  if (kind === 'number') return Number.isFinite(Number(answer)) ? undefined : 'Must_be_a_number';
  // The verdict depends on a second answer, so a new calling code requires the number to be
  // checked again.
  if (kind === 'phone') return findPhoneFault(answer, answers[CALLING_CODE] as string | undefined);
  return undefined;
}
