import { type Translate, t as translate } from '@/i18n/i18n';

const roundTo = (value: number) => Math.round(value * 10) / 10;

export const convertBytesToKilobytes = (bytes: number): number => roundTo(bytes / 1024);
export const convertBytesToMegabytes = (bytes: number): number => roundTo(bytes / 1024 ** 2);
export const convertBytesToGigabytes = (bytes: number): number => roundTo(bytes / 1024 ** 3);

/** The service sends some sizes in bytes and others as texts to show. */
export function writeFileSize(
  size: number | string | null | undefined,
  t: Translate = translate,
): string {
  const bytes = Number(size ?? 0);
  return Number.isNaN(bytes) ? String(size) : getFileSizeString(bytes, t);
}

/** Uses the next unit once the rounded number reaches 1024; empty if `bytes` is no number or 0. */
export function getFileSizeString(bytes: unknown, t: Translate = translate): string {
  if (typeof bytes !== 'number' || !bytes) return '';
  if (bytes < 1024) return `${roundTo(bytes)} ${t('common.byte')}`;
  const kilobytes = convertBytesToKilobytes(bytes);
  if (kilobytes < 1024) return `${kilobytes} ${t('common.Kb')}`;
  const megabytes = convertBytesToMegabytes(bytes);
  if (megabytes < 1024) return `${megabytes} ${t('common.Mb')}`;
  return `${convertBytesToGigabytes(bytes)} ${t('common.Gb')}`;
}
