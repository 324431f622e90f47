/*
 * Prepares the facts of a punch correction for the details screen, as summary properties and as a
 * list of proposed times. Both functions read the facts through `getRequestSource`, so a
 * cancellation shows those of the correction that it would cancel. The header and the status are
 * built from the request itself.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { Translate } from '@/i18n/i18n';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import type { RequestChangeItem } from '../../details/blocks/RequestsV2DetailsChangesSection';
import {
  getRequestHeaderProperties,
  getRequestTypeAndStatusProperties,
} from '../../details/builders/headerProperties';
import type { RequestedShift } from '../../details/properties/getAttendanceRecordSections';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withValues } from '../../details/properties/withValues';
import { getPunchCorrectionLogTypeKey } from './getPunchCorrectionLogTypeKey';

/** How and where a punch was recorded. */
export type PunchLog = {
  reporting_method?: string | null;
  /**
   * The text of the badge; without it, no badge is shown, even if the method is known.
   */
  reporting_method_i18n?: string | null;
  location?: { name?: string | null } | null;
  /** What the employee noted. */
  additional_info?: string | null;
};

export type PunchCorrectionFacts = {
  date: string | null;
  in_time: string | null;
  in_time_log: PunchLog | null;
  out_time: string | null;
  out_time_log: PunchLog | null;
  employee_shift: RequestedShift | null;
};

/**
 * Partial, because the service may send methods that are not listed; the lookup then gives
 * undefined, and the caller has to choose a fallback.
 */
export const PUNCH_REPORTING_METHOD_ICON: Partial<Record<string, string>> = {
  geofencing: IconEnum.LocationDot,
  biometric: IconEnum.Fingerprint,
  manual: IconEnum.Pen,
  correction_punch_request: IconEnum.ClockRotateLeft,
};

export function getPunchCorrectionSummaryProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const { date } = getRequestSource<PunchCorrectionFacts>(details);
  const punches = getPunchCorrectionLogTypeKey(details);
  // Gives "Correction | In+Out" when both times are proposed, and "Correction" alone when there is
  // none.
  const type = [t('correction'), ...(punches ? [t(punches)] : [])].join(' | ');
  return [
    ...getRequestHeaderProperties(details),
    ...getRequestTypeAndStatusProperties(details, type),
    ...withValues([{ type: 'date', labelKey: 'attendance_day', value: date }]),
  ];
}

/** The proposed times. */
export function getProposedCorrectionItems(
  details: RequestDetails,
  t: Translate,
): RequestChangeItem[] {
  const source = getRequestSource<PunchCorrectionFacts>(details);
  // `flatMap` lets a side without a proposed time drop out by returning an empty array. The
  // clock-in comes first.
  return (['in', 'out'] as const).flatMap((id) => {
    const time = source[`${id}_time`];
    if (!time) return [];
    // The log may be null or missing. The time is then shown without a location or a badge.
    const { reporting_method, reporting_method_i18n, location } = source[`${id}_time_log`] ?? {};
    return {
      id,
      label: t(id),
      value: keepLeftToRight(time),
      detail: location?.name || undefined,
      ...(reporting_method_i18n && {
        badgeText: reporting_method_i18n,
        badgeIcon: PUNCH_REPORTING_METHOD_ICON[reporting_method ?? ''] ?? IconEnum.Pen,
      }),
    };
  });
}
