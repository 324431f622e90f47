/*
 * Describes how expense reports look in request lists, with no form or details of their own here.
 */
import { appColors } from '@/design-system/palette/appColors';
import { writeSpendTotal } from '../../lists/RequestsListItem/sharedRowTexts';
import type { RequestKindRecord } from '../RequestKindRecord';

/** Form and details are in `screens/App/Spend`. */
export const expenseReport: RequestKindRecord = {
  form: null,
  details: null,
  // `||` also skips empty strings: a title of "" falls through to the reason, then to the
  // translated label.
  keyInfo: ({ request, t }) =>
    request.metadata?.title || request.reason || t('spend.label.expense_reports'),
  additionalInfo: writeSpendTotal,
  look: ['banknote', appColors.Violet800, appColors.Violet25],
};
