import type { RequestDetails, RequestPerson } from '@/data/requests/RequestDetails';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';

/** When and by whom the request was filed. */
export function getRequestFilingProperties(
  { created_at }: RequestDetails,
  requester: RequestPerson | null | undefined,
): RequestDetailsProperty[] {
  return [
    { type: 'date-time', labelKey: 'label.requested_on', value: created_at },
    ...(requester
      ? [{ type: 'person', labelKey: 'label.requested_by', value: requester } as const]
      : []),
  ];
}

/** Returns the filing facts and the request's number. */
export function getRequestHeaderProperties(details: RequestDetails): RequestDetailsProperty[] {
  const { created_by, employee, sequential_id } = details;
  // The person who filed the request is shown only if it isn't the employee whom it is about.
  const requester = created_by?.id === employee?.id ? undefined : created_by;
  return [
    ...getRequestFilingProperties(details, requester),
    { type: 'text', labelKey: 'label.id_request', value: sequential_id },
  ];
}

/** `typeLabel` is the name of the kind and, if it has any, of its variant. */
export function getRequestTypeAndStatusProperties(
  details: RequestDetails,
  typeLabel: string,
): RequestDetailsProperty[] {
  return [
    ...(details.is_cancellation_request
      ? [
          {
            type: 'badge',
            labelKey: 'label.request_type',
            badgeTextKey: 'cancellation',
            badgeAppearance: 'danger',
          } as const,
        ]
      : []),
    { type: 'text', labelKey: 'label.type', value: typeLabel },
    getRequestStatusProperty(details),
  ];
}

/** Returns the status, marked if the request was approved automatically. */
export function getRequestStatusProperty(details: RequestDetails): RequestDetailsProperty {
  const { status, status_i18n, approvals } = details;
  const isApproved = status?.toLowerCase() === 'approved';
  return {
    type: 'status-badge',
    labelKey: 'label.status',
    status,
    status_i18n,
    isAutomation: isApproved && Boolean(approvals?.[0]?.is_action_by_automation),
  };
}

export function getRequestPeriodProperties(
  from?: string | null,
  to?: string | null,
  days?: number | null,
): RequestDetailsProperty[] {
  return [
    ...(days ? [{ type: 'days', labelKey: 'duration', value: days } as const] : []),
    ...(from ? [{ type: 'date', labelKey: 'label.from', value: from } as const] : []),
    ...(to ? [{ type: 'date', labelKey: 'label.to', value: to } as const] : []),
  ];
}
