import { isLocaleIsAR } from './isLocaleIsAR';

type Text = string | null;
type Names = { name?: Text; name_ar?: Text; name_en?: Text; name_i18n?: Text };

/** A person's full name in the language of the app. */
export function getLocalizedFullName(
  person: (Names & { full_name_i18n?: Text }) | null | undefined,
): string {
  if (isLocaleIsAR() && person?.name_ar) return person.name_ar;
  return person?.full_name_i18n || person?.name_i18n || person?.name || '';
}

/**
 * The name that the company uses for a person in teams and profiles, which may be shorter than the
 * full one.
 */
export const getUsualName = (
  person: (Names & { full_name_i18n?: Text }) | null | undefined,
): string =>
  (isLocaleIsAR() && person?.name_ar) ||
  person?.name ||
  person?.full_name_i18n ||
  person?.name_i18n ||
  '';

/**
 * The name of a thing: the service's translation, otherwise the one in the language of the app, or
 * any other.
 */
export function getLocalizedName(thing: Names | null | undefined): string {
  const { name, name_ar, name_en, name_i18n } = thing ?? {};
  const names = isLocaleIsAR() ? [name_ar, name_en] : [name_en, name_ar];
  return [name_i18n, ...names, name].find(Boolean) ?? '';
}

/** "Accountant | E-102". */
export function getJobAndCode(
  person: { job_title_i18n?: Text; job_title?: Text; code?: Text; id?: number } | null | undefined,
): string {
  const title = person?.job_title_i18n || person?.job_title;
  return [title, person?.code || person?.id].filter(Boolean).join(' | ');
}
