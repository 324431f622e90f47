/*
 * Builds the request body from the form values: texts are trimmed, amounts become numbers and the
 * receipt is embedded as base64 content. The work is asynchronous because a stored receipt is
 * downloaded first, and a failure there rejects the whole body. Blank optional values are left
 * out, except for the report, which is sent as null.
 */
import { convertHttpsUriToBase64, getProperMimeType } from '@/data/spend/receiptFiles';
import type { ExpenseClaimPayload } from '@/data/spend/SpendRecords';
import { formatInEnglish } from '@/utils/dateFormats';
import { isPicked, type Receipt } from '../shared/Receipt';
import type { ClaimValues } from './ClaimValues';
import { getConversion, type Money } from './currencyConversion';

type SentReceipt = NonNullable<ExpenseClaimPayload['attachment']>;

/**
 * A claim has to be sent with its receipt each time, because the service deletes the stored one
 * otherwise. So when the stored receipt can't be downloaded, the claim can't be sent.
 */
async function getAttachment(receipt: Receipt): Promise<SentReceipt> {
  const { fileName: filename } = receipt;
  // A picked receipt already carries its content, so only a stored one needs the download.
  if (isPicked(receipt)) {
    return { content: receipt.base64, content_type: getProperMimeType(receipt), filename };
  }
  const content = await convertHttpsUriToBase64(receipt.uri);
  if (content === null) throw new Error('The stored receipt could not be fetched');
  return {
    content: `data:${receipt.type};base64,${content}`,
    content_type: receipt.type,
    filename,
  };
}

/**
 * Returns only the amount when other currencies are disabled. Otherwise original_amount is what
 * was paid and amount its value in the home currency: 100 USD at 3.75 gives 100 and 375, or the
 * typed amount in place of 375. For a purchase in the home currency both are equal.
 */
function getAmounts(values: ClaimValues, money: Money) {
  const amount = Number(values.amount);
  if (!money.hasForeign) return { amount };
  const own = { original_amount: amount, currency: money.home };
  const conversion = getConversion(values, money);
  if (!conversion) return { amount, ...own };
  // A rate of 0 means that none was found, so exchange_rate is left out instead of being sent as
  // 0.
  const { rate, from } = conversion;
  const reason = values.adjustmentReason.trim();
  return {
    amount: Number(conversion.amount),
    ...own,
    original_currency: from,
    ...(rate > 0 && { exchange_rate: rate }),
    ...(reason && { adjustment_reason: reason }),
  };
}

/** The request body for a claim without errors. */
export async function getClaimPayload(
  values: ClaimValues,
  money: Money,
): Promise<ExpenseClaimPayload> {
  const { receipt, purchaseDay, merchant, categoryId, reportId } = values;
  const description = values.description.trim();
  return {
    purchase_date: formatInEnglish(purchaseDay, 'DD MMM, YYYY'),
    ...getAmounts(values, money),
    ...(receipt && { attachment: await getAttachment(receipt) }),
    merchant: merchant.trim(),
    ...(categoryId !== '' && { spend_category_id: categoryId }),
    ...(description && { description }),
    expense_report_id: reportId || null,
  };
}
