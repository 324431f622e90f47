/*
 * Builds the flat list of headings and rows for one filter category. Fixed options come from
 * requestsV2FilterCategories and are translated here; the company's own ones come from the lists
 * argument. Both go through getSection, which applies the search and adds the heading.
 */
import { type FilterSheetItem, matchOption } from '@/components/lists/FilterOptions/FilterOption';
import { getAddress } from '@/data/punch/getAddress';
import type { PermittedRequestEntity } from '@/data/requests/lists/permittedRequestEntities';
import type { PublicTemplates } from '@/data/requests/publicTemplates';
import type { Locale, Translate, TranslationKey } from '@/i18n/i18n';
import { type FilterCategoryKey, requestsV2FilterCategories } from './requestsV2FilterCategories';

/** Filter options that the company defines itself. */
export type FilterOptionLists = {
  customTypes?: PublicTemplates['request_type'];
  locations?: PublicTemplates['location'];
  entities?: readonly PermittedRequestEntity[];
};

type Named = { id: number; name_i18n?: string };

/**
 * Ids become text, so 12 gives the value "12"; a missing name gives an empty label rather than
 * undefined.
 */
const nameOf = ({ id, name_i18n }: Named) => ({ value: String(id), label: name_i18n ?? '' });

/** Returns the options of a category that match the search, with their headings. */
export function getFilterSheetItems(
  category: FilterCategoryKey,
  { customTypes = [], locations = [], entities = [] }: FilterOptionLists,
  search: string,
  t: Translate,
  locale: Locale,
): FilterSheetItem[] {
  const getSection = (
    heading: TranslationKey,
    fieldPath: string,
    options: readonly { value: string; label: string }[],
  ): FilterSheetItem[] => {
    // When matchOption gives null or undefined, flatMap drops the empty array put in its place, so
    // only matches remain.
    const rows = options.flatMap((option) => matchOption({ ...option, fieldPath }, search) ?? []);
    // Without a match the heading goes too, so a search that finds nothing returns an empty list.
    return rows.length > 0 ? [{ label: t(heading) }, ...rows] : [];
  };

  // Categories such as locations have no fixed options, hence the empty default.
  const { labelKey, options = [] } = requestsV2FilterCategories.find(
    ({ fieldPath }) => fieldPath === category,
  ) ?? { labelKey: 'label.type' };
  const fixed = options.map(({ value, label }) => ({ value, label: t(label) }));

  switch (category) {
    case 'types':
      // Separate field paths keep system types and custom ones apart in the form.
      return [
        ...getSection('label.request_type', 'types.system', fixed),
        ...getSection('label.custom_requests', 'types.custom', customTypes.map(nameOf)),
      ];
    case 'locations':
      return getSection(
        labelKey,
        category,
        locations.map((location) => ({
          value: String(location.id),
          label: getAddress(location, locale),
        })),
      );
    case 'organizationEntities':
      return getSection(labelKey, category, entities.map(nameOf));
    default:
      return getSection(labelKey, category, fixed);
  }
}
