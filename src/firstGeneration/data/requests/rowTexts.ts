import dayjs from 'dayjs';
import type { ListedRequest, RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import {
  resolveSehaVerificationStatus,
  shouldShowSehaListSubStatus,
} from '@/data/requests/seha/sehaVerificationStatus';
import { t } from '@/i18n/i18n';
import type { RequestDetailRow } from './RequestDetailRow';

/** The data from which the lines of a request card are made. */
export type RowSource = {
  item: RequestApprovalItem;
  request: ListedRequest;
  currency: string | null | undefined;
  showSeha: boolean;
};

type DateText = string | null | undefined;

const MISSING = '-';
export const DAY = 'ddd, D MMM';
export const FULL_DAY = 'DD MMM, YYYY';

/**
 * Formats in the language of the app. A missing date is checked first, because dayjs would format
 * it as today.
 */
export function formatDate(date: DateText, format: string): string {
  if (!date) return MISSING;
  const value = dayjs(date);
  return value.isValid() ? value.format(format) : date;
}

export function formatRange(from: DateText, to: DateText, format = DAY): string {
  return `${formatDate(from, format)} - ${formatDate(to, format)}`;
}

export function getDayRange({ request_days }: ListedRequest): string {
  const days = request_days ?? [];
  const [first] = days;
  return days.length > 1
    ? formatRange(first?.date, days.at(-1)?.date)
    : formatDate(first?.date, DAY);
}

/** Drops missing texts, which would be shown as empty pills. */
export function toTypes(texts: readonly (string | null | undefined)[]): string[] {
  return texts.filter((text) => text !== null && text !== undefined);
}

export const toNames = (items: readonly { name_i18n?: string | null }[] | null | undefined) =>
  toTypes((items ?? []).map(({ name_i18n }) => name_i18n));

export const getLeaveTypeLabel = ({ leave_type }: ListedRequest) =>
  typeof leave_type === 'string' ? leave_type : leave_type?.name;

export function getSehaRows({ request, showSeha }: RowSource): RequestDetailRow[] {
  if (!shouldShowSehaListSubStatus(request, showSeha)) return [];
  return [
    {
      Icon: 'seha',
      titleI18n: t('seha_verification'),
      seha_verification_status: resolveSehaVerificationStatus(request),
    },
  ];
}
