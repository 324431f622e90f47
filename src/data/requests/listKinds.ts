import { REQUEST_KIND_FACTS, type RequestKindFacts } from './REQUEST_KIND_FACTS';
import type { RequestKind } from './REQUEST_TYPES';

const KINDS = Object.entries(REQUEST_KIND_FACTS) as [RequestKind, RequestKindFacts][];

/** What each kind adds to a table, in the order of the facts; many add nothing. */
export const listKinds = <Entry>(
  getEntries: (kind: RequestKind, facts: RequestKindFacts) => readonly Entry[] | false | undefined,
): Entry[] => KINDS.flatMap(([kind, facts]) => getEntries(kind, facts) || []);
