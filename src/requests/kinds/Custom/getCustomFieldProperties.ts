/*
 * Turns the stored answers of a company's own form into rows for the details screen. The type
 * stored with each answer decides how its row looks, and answers that are empty or of an unknown
 * type yield no row. Only choices show all their values; the other types show the first.
 */
import dayjs from 'dayjs';
import type { CustomRequestMetadataEntry } from '@/data/requests/custom/CustomRequestType';
import type { RequestPerson } from '@/data/requests/RequestDetails';
import { getLocalizedName } from '@/utils/personNames';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';

/**
 * '2024-03-05' becomes 'Tuesday 5 March 2024'; a text that is no valid date is shown as it was
 * stored.
 */
const formatLongDay = (day: string) =>
  dayjs(day).isValid() ? dayjs(day).format('dddd D MMMM YYYY') : day;

/** One row of the details for each answer in a company's own form. */
export function getCustomFieldProperties(
  answers: readonly CustomRequestMetadataEntry[],
  people: readonly RequestPerson[],
): RequestDetailsProperty[] {
  return answers.flatMap(({ type, name_en, name_ar, value }, index): RequestDetailsProperty[] => {
    const [first] = value ?? [];
    if (first === undefined) return [];
    // The id is the answer's place in the full list, so it stays unique even when answers before
    // it are skipped.
    const row = { id: String(index), label: getLocalizedName({ name_en, name_ar }) };
    switch (type) {
      case 'multiple_choice':
        return [{ ...row, type: 'badges', badges: value.map((text) => ({ text })) }];
      case 'date':
        return [{ ...row, type: 'text', value: formatLongDay(first) }];
      case 'text':
      case 'number':
        return [{ ...row, type: 'text', value: first }];
      case 'employees_selector': {
        // The service writes ids as numbers in one place and as texts in the other.
        const person = people.find(({ id }) => String(id) === String(first));
        // The row stays even if nobody in `people` has the id; its value is then undefined.
        return [{ ...row, type: 'person', value: person, isPictured: true }];
      }
      default:
        return [];
    }
  });
}
