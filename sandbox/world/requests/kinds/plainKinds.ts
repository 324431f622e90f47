import { words } from '../../words.ts';
import type { RequestKind } from '../RequestKind.ts';

const kind = (
  type: string,
  en: string,
  ar: string,
  more: Omit<RequestKind, 'type' | 'name'> = {},
): RequestKind => ({ type, name: words(en, ar), ...more });

/** Kinds that other services file. */
const spending: Partial<RequestKind> = {
  isOffered: () => false,
  record: () => ({}),
  listedOnly: (_, { facts }) => facts as object,
};

/** Kinds that only keep what was filed. One that does more has a file of its own. */
export const PLAIN_KINDS: readonly RequestKind[] = [
  kind('CashAdvanceRequest', 'Cash advance', 'سلفة نقدية', spending),
  kind('BusinessTravelRequest', 'Business travel', 'سفر عمل', spending),
  kind('EwaRequest', 'Earned salary', 'الراتب المكتسب', {
    isOffered: (_, person) => person.wageAccess.isOffered,
    record: (_, { facts }) => ({ amount: (facts as { amount: number }).amount }),
    listedOnly: (_, { facts }) => facts as object,
  }),
];
