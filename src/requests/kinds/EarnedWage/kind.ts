/*
 * Registers earned wage requests, with form and details imported on demand and a total for the
 * list item.
 */
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { appColors } from '@/design-system/palette/appColors';
import { label } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const earnedWage: RequestKindRecord = {
  form: { load: () => import('./EWARequestSubmission') },
  details: { load: () => import('./EWARequestDetails'), page: null },
  keyInfo: ({ item }) => item.request_name_i18n,
  // Number keeps the sum numeric when the values are texts: '100' and '5' give 105. A null or
  // absent part counts as 0, and the currency is undefined if the request has no organization.
  additionalInfo: ({ request: { amount, charges, organization }, currencies, t }) =>
    label(
      t('label.total_amount'),
      formatAmountWithCurrencySymbol(
        Number(amount ?? 0) + Number(charges ?? 0),
        organization?.currency_type,
        currencies,
      ),
    ),
  look: ['coins', appColors.GREEEN_BOLD, appColors.Success50],
};
