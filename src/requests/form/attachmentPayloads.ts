import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import type { RequestAttachment, RequestDetails } from '@/data/requests/RequestDetails';
import { writeFileSize } from '@/utils/fileSizes';

/** An attachment of the edited request; `delete` marks one that the user has removed. */
export type KeptAttachment = Required<Pick<RequestAttachment, 'name' | 'url'>> &
  Pick<RequestAttachment, 'id' | 'content_type' | 'size'> & { delete?: true };

export type RequestAttachmentPayload = {
  id?: number;
  delete?: true;
  /** The content of a new file, the address of a kept one. */
  data: string;
  filename: string;
};

/** With `isListOptional`, a request without a list of attachments is sent back without one. */
export function toKeptAttachments(
  { attachments }: RequestDetails,
  isListOptional = false,
): KeptAttachment[] | null {
  if (!attachments) return isListOptional ? null : [];
  return attachments.map(({ id, content_type, name, size, url }) => ({
    id,
    content_type,
    name: name ?? '',
    size: writeFileSize(size),
    url: url ?? '',
  }));
}

/**
 * New files come first. The service keeps files that are missing in the list, so removed ones are
 * sent with `delete`.
 */
export function getAttachmentPayloads(
  kept: readonly KeptAttachment[] | null,
  picked: readonly PickedAttachment[],
): RequestAttachmentPayload[] | undefined {
  if (!kept && picked.length === 0) return undefined;
  return [
    // The service expects the word "null" for missing values.
    ...picked.map(({ base64, fileName }) => ({
      data: base64 || 'null',
      filename: fileName || 'null',
    })),
    ...(kept ?? []).map(({ id, url, name, delete: isRemoved }) => ({
      id,
      ...(isRemoved && { delete: isRemoved }),
      data: url,
      filename: name,
    })),
  ];
}
