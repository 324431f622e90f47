/** A file that was picked for a comment. */
export type CommentAttachmentFile = {
  /** Local address, for the preview. */
  uri: string;
  name: string;
  /** In bytes. */
  size?: number;
  /** Absent when the system reports none. */
  mimeType?: string;
  /** The content as a data URL. */
  data: string;
};

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    commentAttachment: CommentAttachmentFile;
  }
}
