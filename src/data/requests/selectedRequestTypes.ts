import { listKinds } from './listKinds';
import { withCancellationType } from './REQUEST_TYPES';

/** Each filter value stands for its kind and, where there is one, the cancellation of it. */
const TYPES = new Map(
  listKinds((kind, { filter }) => filter && [[filter.value, withCancellationType(kind)] as const]),
);

/**
 * The class names that the chosen filter values stand for. Identifiers of kinds that the company
 * defined go to the service apart and add nothing here.
 */
export const selectedRequestTypes = (values: readonly string[] | null | undefined): string[] =>
  (values ?? []).flatMap((value) => TYPES.get(value) ?? []);
