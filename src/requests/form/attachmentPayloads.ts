import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import type { RequestAttachment, RequestDetails } from '@/data/requests/RequestDetails';
import { writeFileSize } from '@/utils/fileSizes';

/** An attachment of the request that is changed; `delete` marks what the person took out. */
export type KeptAttachment = Required<Pick<RequestAttachment, 'name' | 'url'>> &
  Pick<RequestAttachment, 'id' | 'content_type' | 'size'> & { delete?: true };

export type RequestAttachmentPayload = {
  id?: number;
  delete?: true;
  /** The content of a new file, the address of a kept one. */
  data: string;
  filename: string;
};

/** `isListOptional`: a request that says nothing of attachments goes back saying nothing of them. */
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

/** New files first. The service keeps what it isn't told about, so removed files go along, marked. */
export function getAttachmentPayloads(
  kept: readonly KeptAttachment[] | null,
  picked: readonly PickedAttachment[],
): RequestAttachmentPayload[] | undefined {
  if (!kept && picked.length === 0) return undefined;
  return [
    // The service expects the word "null" for what is missing.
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
