import { writeSpendTitle, writeSpendTotal } from '../../lists/RequestsListItem/sharedRowTexts';
import type { RequestKindRecord } from '../RequestKindRecord';

/** Filed and shown by the screens of spend. */
export const businessTravel: RequestKindRecord = {
  form: null,
  details: null,
  keyInfo: writeSpendTitle,
  additionalInfo: writeSpendTotal,
  look: ['plane'],
};
