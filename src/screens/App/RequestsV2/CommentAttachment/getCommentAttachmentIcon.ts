/*
 * Maps a content type to an icon through an ordered list of patterns, with a general file icon as
 * the fallback.
 */
import { IconEnum } from '@/design-system/Icon/IconEnum';

/** The first matching pattern decides. */
const ICONS: readonly [pattern: RegExp, icon: string][] = [
  [/^audio\//, IconEnum.MusicNote],
  [/^video\//, IconEnum.Video],
  [/^text\/csv$/, IconEnum.FileCsv],
  [/excel|spreadsheet/, IconEnum.FileExcel],
  [/^text\/|msword|wordprocessing/, IconEnum.FileLines],
  [/zip/, IconEnum.FileZip],
];

/**
 * "text/csv" gets the CSV icon because its pattern stands before the general text one. A missing
 * type becomes an empty string, which matches no pattern.
 */
export function getCommentAttachmentIcon(contentType: string | null | undefined): string {
  const type = contentType?.toLowerCase() ?? '';
  return ICONS.find(([pattern]) => pattern.test(type))?.[1] ?? IconEnum.File;
}
