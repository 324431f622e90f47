import { appColors } from '@/design-system/palette/appColors';
import { formatDay } from '@/utils/dateFormats';
import { writeMinutes } from '../../lists/RequestsListItem/sharedRowTexts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const excuse: RequestKindRecord = {
  form: {
    load: () => import('./ExcuseRequestSubmission'),
    names: ['late_in', 'early_out', 'early_departure', 'late_arrival'],
  },
  details: {
    load: () => import('./ExcuseRequestDetailsInfoScreen'),
    page: 'ExcuseRequestDetails',
    getPageVariant: ({ excuse_type_i18n, request }) =>
      excuse_type_i18n || request?.excuse_type_i18n,
  },
  keyInfo: ({ request }) => formatDay(request.date),
  additionalInfo: ({ request, t }) =>
    [request.excuse_type_i18n, writeMinutes(request.excuse_time, t)].filter(Boolean).join(': '),
  look: ['hand', appColors.Teal600, appColors.Teal50],
};
