/*
 * Registers the expense claim as a kind of request, with its form, its details and its texts in
 * lists.
 */
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { appColors } from '@/design-system/palette/appColors';
import { SAR_CURRENCY_CODE } from '@/utils/amounts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const expenseClaim: RequestKindRecord = {
  form: {
    // The dynamic import puts off loading the screen until `load` is called.
    load: () => import('./ExpenseClaimRequestSubmission'),
    hasAddButton: true,
  },
  details: {
    load: () => import('./ExpenseClaimRequestDetails'),
    page: 'ExpensesClaimRequestDeatils',
  },
  keyInfo: ({ request, t }) => request.title || t('expense_claim'),
  // A total of 0, "0", null or plain text gives an empty string; "1500" is formatted as riyals.
  additionalInfo: ({ request: { total }, currencies }) =>
    Number(total) ? formatAmountWithCurrencySymbol(total, SAR_CURRENCY_CODE, currencies) : '',
  look: ['cardArrowUp', appColors.OrangeDark800, appColors.OrangeRed25],
};
