import { REQUEST_KIND_FACTS, type RequestKindFacts } from './REQUEST_KIND_FACTS';
import type { RequestKind } from './REQUEST_TYPES';

const KINDS = Object.entries(REQUEST_KIND_FACTS) as [RequestKind, RequestKindFacts][];

/**
 * Collects the entries of all kinds, in the order of `REQUEST_KIND_FACTS`. Kinds without an entry
 * are skipped.
 */
export const listKinds = <Entry>(
  getEntries: (kind: RequestKind, facts: RequestKindFacts) => readonly Entry[] | false | undefined,
): Entry[] => KINDS.flatMap(([kind, facts]) => getEntries(kind, facts) || []);
