import { isLocaleIsAR } from './isLocaleIsAR';

type Text = string | null;
type Names = { name?: Text; name_ar?: Text; name_en?: Text; name_i18n?: Text };

/** A person's name as the reader's language writes it. */
export function getLocalizedFullName(
  person: (Names & { full_name_i18n?: Text }) | null | undefined,
): string {
  if (isLocaleIsAR() && person?.name_ar) return person.name_ar;
  return person?.full_name_i18n || person?.name_i18n || person?.name || '';
}

/** As the company calls somebody, which may be shorter: in teams and profiles. */
export const getUsualName = (
  person: (Names & { full_name_i18n?: Text }) | null | undefined,
): string =>
  (isLocaleIsAR() && person?.name_ar) ||
  person?.name ||
  person?.full_name_i18n ||
  person?.name_i18n ||
  '';

/** The name of a thing: the service's translation where there is one, else the best it has. */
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
