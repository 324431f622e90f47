import type { PickedFile } from '@/platform/pickers/contract';

/** A picked file as forms put it into their requests. */
export type PickedAttachment = {
  uri: string;
  fileName: string;
  /** Content type; empty when the system reports none. */
  type: string;
  fileSize?: number;
  /** The content as a data address. */
  base64: string;
};

/** An attachment that the service already has. `delete` marks one that the user has removed. */
export type ExistingAttachment = {
  name?: string | null;
  size?: number | string | null;
  url?: string | null;
  delete?: boolean;
};

export const toPickedAttachment = (file: PickedFile): PickedAttachment => ({
  uri: file.uri,
  fileName: file.name,
  type: file.type,
  fileSize: file.size,
  base64: file.data,
});
