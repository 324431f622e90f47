/*
 * Joins the dictionaries of the separate subjects into one lookup and derives from them the type
 * of the keys that may be used. The subjects stay separate objects: a lookup goes through the list
 * in order and remembers what it finds. The types are computed from the same list, so adding a
 * subject there extends both the lookup and the permitted keys. Keys must be unique across
 * subjects, because the first match wins.
 */
import type { Dictionary } from './Dictionary';
import { assistant } from './dictionaries/assistant';
import { attendance } from './dictionaries/attendance';
import { common } from './dictionaries/common';
import { dates } from './dictionaries/dates';
import { device } from './dictionaries/device';
import { documents } from './dictionaries/documents';
import { excuse } from './dictionaries/excuse';
import { home } from './dictionaries/home';
import { leave } from './dictionaries/leave';
import { location } from './dictionaries/location';
import { notifications } from './dictionaries/notifications';
import { offboarding } from './dictionaries/offboarding';
import { onboarding } from './dictionaries/onboarding';
import { overtime } from './dictionaries/overtime';
import { pay } from './dictionaries/pay';
import { personalData } from './dictionaries/personalData';
import { profile } from './dictionaries/profile';
import { punchCorrection } from './dictionaries/punchCorrection';
import { punching } from './dictionaries/punching';
import { requestForms } from './dictionaries/requestForms';
import { requests } from './dictionaries/requests';
import { screenReader } from './dictionaries/screenReader';
import { sickLeave } from './dictionaries/sickLeave';
import { signIn } from './dictionaries/signIn';
import { spendClaims } from './dictionaries/spendClaims';
import { spendLists } from './dictionaries/spendLists';
import { spendReports } from './dictionaries/spendReports';
import { startUp } from './dictionaries/startUp';
import { statuses } from './dictionaries/statuses';
import { travel } from './dictionaries/travel';

/**
 * `as const` and `satisfies` check each subject against Dictionary without widening its type, so
 * its exact keys survive for the types below. Annotating the list as Dictionary[] would reduce
 * them to plain strings, and a misspelled key would no longer be a type error.
 */
export const SUBJECTS = [
  assistant,
  attendance,
  common,
  dates,
  device,
  documents,
  excuse,
  home,
  leave,
  location,
  notifications,
  offboarding,
  onboarding,
  overtime,
  pay,
  personalData,
  profile,
  punchCorrection,
  punching,
  requestForms,
  requests,
  screenReader,
  sickLeave,
  signIn,
  spendClaims,
  spendLists,
  spendReports,
  startUp,
  statuses,
  travel,
] as const satisfies readonly Dictionary[];

/**
 * The condition is true for every type and is there to handle the members of a union one by one.
 * Plain `keyof` on a union gives only the keys that all its members share.
 */
type KeyOf<Subject> = Subject extends unknown ? keyof Subject : never;
type Entry = KeyOf<(typeof SUBJECTS)[number]>;
/**
 * Turns "days_ago_other" into "days_ago". The ordinal ending has to be tried first, because
 * "place_ordinal_other" also ends in "_other" and would otherwise give "place_ordinal". Only the
 * "_other" form yields a base, so a text that has just "_one" or "_few" can't be called by its
 * base.
 */
type BaseOf<Key> = Key extends `${infer Base}_ordinal_other`
  ? Base
  : Key extends `${infer Base}_other`
    ? Base
    : never;

/** Every key of the dictionaries; a text with plural or ordinal forms is called by its base. */
export type TranslationKey = Entry | BaseOf<Entry>;

/**
 * Holds the entries found so far, as the same objects that the subjects contain. Only hits are
 * stored, so looking up many unknown texts doesn't make it grow.
 */
const found = new Map<string, Dictionary[string]>();

/**
 * Searches the subjects one by one, since merging them would slow down the start of the app.
 * `hasOwn` matters because texts of the service are looked up as well, such as "constructor".
 */
export function findTexts(key: string): Dictionary[string] | undefined {
  const known = found.get(key);
  // An entry without texts in either language is still an object and therefore counts as known.
  if (known) return known;
  // The annotation allows indexing by any string, which the exact types of the subjects wouldn't.
  // A key that occurs twice gets the entry of the subject listed first.
  const subject: Dictionary | undefined = SUBJECTS.find((texts) => Object.hasOwn(texts, key));
  const texts = subject?.[key];
  // A key that no subject has isn't remembered, so each further lookup of it goes through the
  // whole list again.
  if (texts) found.set(key, texts);
  return texts;
}
