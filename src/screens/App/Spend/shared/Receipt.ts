/*
 * Gives a receipt one shape, whether the service has stored it or the user has just picked it, and
 * tells the two apart by the `base64` key.
 */
import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';

/** A receipt that the service has. */
export type StoredReceipt = Pick<PickedAttachment, 'uri' | 'fileName' | 'type'>;
export type Receipt = StoredReceipt | PickedAttachment;

export const isPicked = (receipt: Receipt): receipt is PickedAttachment => 'base64' in receipt;

/**
 * Null without an attachment URL. Missing metadata still gives a receipt, with empty texts for
 * name and type.
 */
export const getReceipt = ({
  attachment_url: uri,
  attachment_metadata: file,
}: ExpenseClaimRecord): StoredReceipt | null =>
  uri ? { uri, fileName: file?.filename ?? '', type: file?.content_type ?? '' } : null;
