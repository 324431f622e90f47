/*
 * Looks up a status in a fixed table and returns the dot's colour with the label translated at the
 * time of the call.
 */
import type { RequestStatus } from '@/data/requests/RequestStatus';
import { appColors } from '@/design-system/palette/appColors';
import { type TranslationKey, t } from '@/i18n/i18n';

/** The colour of the dot and the label below a request in a list. */
export type ReqFooterColor = { color: string; textI18n: string };

type Footer = readonly [color: string, label: TranslationKey];

/**
 * The keys must be lower case, because the lookup lowers the status first; satisfies demands an
 * entry for each RequestStatus.
 */
const FOOTERS = new Map<string, Footer>(
  Object.entries({
    pending: [appColors.Warning500, 'status.pending'],
    pending_for_correction: [appColors.Warning500, 'pending_for_correction'],
    rejected: [appColors.Error500, 'status.rejected'],
    cancelled: [appColors.GRAY500, 'cancelled_by'],
    approved: [appColors.Success500, 'status.approved'],
    expired: [appColors.GRAY500, 'status.expired'],
  } satisfies Record<RequestStatus, Footer> & Record<string, Footer>),
);

export function getReqFooterColor(status: string | null | undefined): ReqFooterColor {
  // A missing status finds no entry and so ends in the grey fallback, as 'draft' does.
  const footer = FOOTERS.get(status?.toLowerCase() ?? '');
  if (!footer) return { color: appColors.GRAY500, textI18n: 'unknown' };
  const [color, label] = footer;
  return { color, textI18n: t(label) };
}
