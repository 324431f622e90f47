/*
 * Adapts an attachment of a request to the general `AttachmentItem` and opens it through the
 * document cache.
 */
import { AttachmentItem } from '@/components/fields/Attachments/AttachmentItem';
import { openCachedDocument } from '@/core/files/openCachedDocument';
import type { RequestAttachment } from '@/data/requests/RequestDetails';

/** A document of the request. It is downloaded only once. */
export function RequestsV2DetailsAttachmentItem({ attachment }: { attachment: RequestAttachment }) {
  // The defaults replace only undefined values. The id makes the cache key, so 7 gives
  // "request-attachment-7"; an attachment without an id, such as one from a payroll remark, is
  // opened without a key.
  const { id, name = '', size, url = '', content_type } = attachment;
  return (
    <AttachmentItem
      name={name}
      size={size}
      url={url}
      testID="attachment-open-button"
      failureName="Request attachment open error"
      open={() =>
        openCachedDocument({
          url,
          fileName: name,
          contentType: content_type,
          cacheKey: id ? `request-attachment-${id}` : undefined,
        })
      }
    />
  );
}
