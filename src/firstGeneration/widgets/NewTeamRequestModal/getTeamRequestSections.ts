/*
 * Joins the app's catalogue with the kinds that the service allows. Kinds of type 'Request' are
 * turned into items of their own, placed in the section "other", and then all sections go through
 * one filter by type, which also adds the keys and the mark.
 */
import type { ApplicableRequestType } from '@/data/requests/RequestDetails';
import type { RequestKindItem } from '@/data/requests/RequestKindItem';
import type { RequestKindSection } from '../../data/requests/TEAM_REQUEST_DATA';

export type TeamRequestChoice = RequestKindItem & {
  /** Unique within the sheet. */
  key: string;
  isChecked: boolean;
};

const OWN_KINDS = 'other';

/**
 * The kinds that may be filed, in the order of the catalogue. Kinds that the company has defined
 * itself come last.
 */
export function getTeamRequestSections(
  catalogue: readonly RequestKindSection[],
  applicable: readonly ApplicableRequestType[],
  chosenKey?: string,
) {
  const types = new Set(applicable.map(({ type }) => type));
  const requests = applicable
    .filter(({ type }) => type === 'Request')
    .map(
      ({ id, name_i18n }): RequestKindItem => ({
        check: 'Request',
        icon: 'custom',
        label: name_i18n ?? '',
        id: id ?? undefined,
      }),
    );
  const sections = catalogue.map((section) =>
    section.title === OWN_KINDS && requests.length > 0 ? { ...section, requests } : section,
  );
  // Without such kinds no section is added. The push leaves the catalogue alone, because `map` has
  // made a new array.
  if (requests.length > 0 && !catalogue.some(({ title }) => title === OWN_KINDS)) {
    sections.push({ title: OWN_KINDS, icon: 'calendar_icon', requests });
  }
  return sections.map((section) => ({
    ...section,
    requests: section.requests
      .filter(({ check }) => types.has(check))
      .map((request, place): TeamRequestChoice => {
        const { check, id, label } = request;
        // Id 7 at the first place gives 'other-Request-7-0'. Without an id the label is used, and
        // an empty label is replaced by the place. The place is counted after the filter, so a key
        // can change with the applicable kinds.
        const key = [section.title, check, id ?? (label || place), place].join('-');
        return { ...request, key, isChecked: key === chosenKey };
      }),
  }));
}
