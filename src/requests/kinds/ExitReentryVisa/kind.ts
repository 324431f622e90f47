import { appColors } from '@/design-system/palette/appColors';
import { formatDay } from '@/utils/dateFormats';
import { label } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const exitReentryVisa: RequestKindRecord = {
  form: { load: () => import('./ExitReEntryRequestSubmission') },
  details: { load: () => import('./ExitReEntryRequestDetails'), page: 'ExitReEntryRequestDetails' },
  keyInfo: ({ request, t }) => label(t('neededBefore'), formatDay(request.apply_date)),
  additionalInfo: ({ request }) => request.entry_type_i18n || request.entry_type,
  look: ['userArrowRight', appColors.Error900, appColors.Error25],
};
