/*
 * Chooses a line's icon by its label key first, then by its type, and uses 'detail' when neither
 * table has an entry.
 */
import type { RequestDrawing } from '@/data/requests/RequestDrawing';
import type { TranslationKey } from '@/i18n/i18n';
import type { RequestDetailsProperty } from '@/requests/details/properties/RequestDetailsProperty';

/**
 * These win over the type: familyMembers on a 'person' property gives 'userGroup', not
 * 'usersArrowUp'.
 */
const BY_LABEL: Partial<Record<TranslationKey, RequestDrawing>> = {
  requestID: 'number',
  requestType: 'type',
  status: 'annotationInfo',
  asset_items: 'items',
  attendance_day: 'calendar',
  period_of_deduction: 'calendar',
  destination: 'mapMarker',
  additionalNeeds: 'needs',
  additional_services: 'needs',
  familyMembers: 'userGroup',
};

/**
 * Reached by properties without a labelKey too, so a 'money' property with its own label still
 * gets 'banknote'.
 */
const BY_TYPE: Partial<Record<RequestDetailsProperty['type'], RequestDrawing>> = {
  date: 'calendar',
  days: 'calendar',
  'date-time': 'calendar',
  'date-range': 'calendar',
  'month-range': 'calendar',
  duration: 'clock',
  money: 'banknote',
  person: 'usersArrowUp',
};

/** The icon in front of a line. */
export const getLineIcon = ({ labelKey, type }: RequestDetailsProperty): RequestDrawing =>
  (labelKey && BY_LABEL[labelKey]) ?? BY_TYPE[type] ?? 'detail';
