/*
 * Registers the loan as a kind of request, with screens that are imported on demand and its amount
 * as the key fact.
 */
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { appColors } from '@/design-system/palette/appColors';
import { label } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const loan: RequestKindRecord = {
  form: { load: () => import('./LoanRequestSubmission') },
  details: {
    load: () => import('./LoanRequestDetailsInfoScreen'),
    page: 'LoanRequestDetails',
    // The loan type is taken from the nested request if the record has none itself.
    getPageVariant: ({ loan_type, request }) => (loan_type ?? request?.loan_type)?.name,
  },
  // The currency is that of the employee on the list item, not a field of the request.
  keyInfo: ({ item, request, currencies, t }) =>
    label(
      t('label.bill_amount'),
      formatAmountWithCurrencySymbol(request.amount, item.employee?.currency?.code, currencies),
    ),
  look: ['banknote', appColors.Violet800, appColors.Violet25],
};
