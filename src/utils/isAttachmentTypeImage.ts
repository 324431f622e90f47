/** Pictures that every device draws; others are offered as files. */
export const isAttachmentTypeImage = (contentType: string | null | undefined): boolean =>
  ['image/png', 'image/jpeg', 'image/jpg'].includes(contentType ?? '');
