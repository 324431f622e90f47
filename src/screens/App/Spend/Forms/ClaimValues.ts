import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import type { ExpenseClaimFormParams } from '@/core/navigation/RouteParams';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { formatInEnglish } from '@/utils/dateFormats';
import { getReceipt, isPicked, type Receipt } from '../shared/Receipt';
import { getStoredAmount, type Money } from './currencyConversion';

/** The form's values: texts as typed, and an empty string for what is missing. */
export type ClaimValues = {
  receipt: Receipt | null;
  /** "2026-03-07" */
  purchaseDay: string;
  amount: string;
  /** Code of the currency in which the purchase was paid. */
  currency: string;
  /** The amount that was typed in place of the converted one; null keeps the converted amount. */
  convertedAmount: string | null;
  adjustmentReason: string;
  /** The field for the reason had the focus once, so an error is shown when it is empty. */
  isReasonEntered: boolean;
  categoryId: number | '';
  merchant: string;
  reportId: number | string;
  reportTitle: string;
  description: string;
};

/** These fields are kept and replaced together, because each depends on the others. */
export const MONEY_FIELDS = [
  'amount',
  'currency',
  'convertedAmount',
  'adjustmentReason',
] as const satisfies (keyof ClaimValues)[];

export type MoneyValues = Pick<ClaimValues, (typeof MONEY_FIELDS)[number]>;

export const getMoney = ({
  amount,
  currency,
  convertedAmount,
  adjustmentReason,
}: ClaimValues): MoneyValues => ({ amount, currency, convertedAmount, adjustmentReason });

function getScannedReceipt({ imageUri }: ExpenseClaimFormParams): PickedAttachment | null {
  if (!imageUri) return null;
  const { content, filename, content_type } = imageUri.attachment;
  return { uri: content, base64: content, fileName: filename, type: content_type };
}

const toText = (value: number | string | null | undefined) => String(value ?? '');

/** The picked file may have been deleted since, so its content is used for the preview. */
export const withPreview = ({ receipt, ...values }: ClaimValues): ClaimValues => ({
  ...values,
  receipt: receipt && isPicked(receipt) ? { ...receipt, uri: receipt.base64 } : receipt,
});

/** The initial values of the form. */
export function getClaimValues(
  claim: ExpenseClaimRecord | null | undefined,
  params: ExpenseClaimFormParams,
  money: Money,
): ClaimValues {
  const { purchase_date, original_currency } = claim ?? {};
  // A stored claim may have been removed from the report from which it was opened.
  const preset = params.claim_id && !params.imageUri ? {} : params;
  const isForeign = money.hasForeign && Boolean(original_currency && claim?.original_amount);
  const purchase = {
    amount: toText(isForeign ? claim?.original_amount : claim?.amount),
    currency: (original_currency || money.home).toLowerCase(),
  };
  return {
    receipt: getScannedReceipt(params) ?? (claim ? getReceipt(claim) : null),
    purchaseDay: purchase_date ? formatInEnglish(purchase_date, 'YYYY-MM-DD') : '',
    ...purchase,
    convertedAmount: getStoredAmount(purchase, { ...money, claim }),
    adjustmentReason: claim?.multi_currency?.adjustment_reason ?? '',
    isReasonEntered: false,
    categoryId: claim?.spend_category_id ?? '',
    merchant: claim?.merchant ?? '',
    reportId: claim?.expense_report_id ?? preset.report_id ?? '',
    reportTitle: claim?.expense_report?.title ?? preset.reportTitle ?? '',
    description: claim?.description ?? '',
  };
}
