import { writeSpendTitle, writeSpendTotal } from '../../lists/RequestsListItem/sharedRowTexts';
import type { RequestKindRecord } from '../RequestKindRecord';

/** Form and details are in `screens/App/Spend`. */
export const businessTravel: RequestKindRecord = {
  form: null,
  details: null,
  keyInfo: writeSpendTitle,
  additionalInfo: writeSpendTotal,
  look: ['plane'],
};
