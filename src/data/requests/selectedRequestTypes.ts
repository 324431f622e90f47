import { listKinds } from './listKinds';
import { withCancellationType } from './REQUEST_TYPES';

/**
 * The class names for each filter value: the kind itself and, if there is one, its cancellation.
 */
const TYPES = new Map(
  listKinds((kind, { filter }) => filter && [[filter.value, withCancellationType(kind)] as const]),
);

/**
 * The class names for the chosen filter values. Ids of kinds that the company has defined are sent
 * in another parameter and ignored here.
 */
export const selectedRequestTypes = (values: readonly string[] | null | undefined): string[] =>
  (values ?? []).flatMap((value) => TYPES.get(value) ?? []);
