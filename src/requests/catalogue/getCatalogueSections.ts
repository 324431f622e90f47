/*
 * Builds the sections of the request catalogue from the kinds that the employee may file. Built-in
 * kinds follow the order of the fixed section data, and the company's own kinds come last in a
 * section of their own. Each group is filtered by the search, gets its header as first item, and
 * is dropped if nothing is left. "All" is then joined from the remaining sections.
 */
import { getFilterSearchHighlight } from '@/components/lists/TypographyWithHighlight/getFilterSearchHighlight';
import { REQUESTS_CREATE_SECTIONS_DATA } from '@/data/requests/REQUESTS_CREATE_SECTIONS_DATA';
import type { ApplicableRequestType } from '@/data/requests/RequestDetails';
import type { Translate, TranslationKey } from '@/i18n/i18n';

export const ALL_SECTION_LABEL_KEY = 'label.all';

export type CatalogueHeader = { labelKey: TranslationKey; label: string };
export type CatalogueEntry = {
  label: string;
  requestType: string;
  /** Only for the company's own kinds. */
  id?: number;
  /** Null without a search. */
  highlightFromIndex: number | null;
  highlightLength: number;
};
export type CatalogueSection = CatalogueHeader & { items: (CatalogueHeader | CatalogueEntry)[] };

type Offered = Pick<CatalogueEntry, 'label' | 'requestType' | 'id'>;

/**
 * The kinds that the employee may file and that match the search. The first section, "All", has all
 * of them.
 */
export function getCatalogueSections(
  t: Translate,
  applicableTypes: readonly ApplicableRequestType[],
  searchText: string,
): CatalogueSection[] {
  // Kinds with an id are the company's own, so only those without one count as built in.
  const builtIn = new Set(applicableTypes.flatMap(({ id, type }) => (id ? [] : [type])));
  // A custom kind needs an id and a name: the name is its only label, as it has no translation
  // key.
  const custom = applicableTypes.flatMap(({ id, type, name_i18n }): Offered[] =>
    type === 'Request' && id && name_i18n ? [{ label: name_i18n, requestType: type, id }] : [],
  );

  const find = (offered: readonly Offered[]): CatalogueEntry[] =>
    offered.flatMap((entry) => {
      // An index of -1 means that the label doesn't match. Without a search the index is null,
      // which passes, so every entry stays.
      const highlight = getFilterSearchHighlight(searchText, entry.label);
      return highlight.highlightFromIndex === -1 ? [] : [{ ...entry, ...highlight }];
    });

  const groups = [
    ...REQUESTS_CREATE_SECTIONS_DATA.map(({ labelKey, items }) => ({
      labelKey,
      offered: items
        .filter(({ requestType }) => builtIn.has(requestType))
        .map((item) => ({ requestType: item.requestType, label: t(item.labelKey) })),
    })),
    { labelKey: 'label.custom' as const, offered: custom },
  ];
  // The header is also the first of its section's items, so a list can draw the items as they are.
  const sections = groups.flatMap(({ labelKey, offered }) => {
    const found = find(offered);
    const header = { labelKey, label: t(labelKey) };
    return found.length > 0 ? [{ ...header, items: [header, ...found] }] : [];
  });
  // Keeps the headers between the entries. With a loan and a custom "Parking space" the rows are
  // Finance, Loan, Custom, Parking space.
  const everything = sections.flatMap(({ items }) => items);
  return [
    { labelKey: ALL_SECTION_LABEL_KEY, label: t(ALL_SECTION_LABEL_KEY), items: everything },
    ...sections,
  ];
}
