import { appColors } from '@/design-system/palette/appColors';
import { writeSpendTitle, writeSpendTotal } from '../../lists/RequestsListItem/sharedRowTexts';
import type { RequestKindRecord } from '../RequestKindRecord';

/** Form and details are in `screens/App/Spend`. */
export const cashAdvance: RequestKindRecord = {
  form: null,
  details: null,
  keyInfo: writeSpendTitle,
  additionalInfo: writeSpendTotal,
  look: ['banknote', appColors.Violet800, appColors.Violet25],
};
