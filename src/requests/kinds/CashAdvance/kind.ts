import { appColors } from '@/design-system/palette/appColors';
import { writeSpendTitle, writeSpendTotal } from '../../lists/RequestsListItem/sharedRowTexts';
import type { RequestKindRecord } from '../RequestKindRecord';

/** Filed and shown by the screens of spend. */
export const cashAdvance: RequestKindRecord = {
  form: null,
  details: null,
  keyInfo: writeSpendTitle,
  additionalInfo: writeSpendTotal,
  look: ['banknote', appColors.Violet800, appColors.Violet25],
};
