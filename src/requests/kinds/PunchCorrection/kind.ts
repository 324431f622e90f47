/*
 * Describes punch corrections to the code that handles all kinds of requests: how to load the form
 * and the details, and what to show in a list. The screens are imported dynamically, so their code
 * is loaded only when `load` is called.
 */
import { appColors } from '@/design-system/palette/appColors';
import { formatDay } from '@/utils/dateFormats';
import { label } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';
import { getPunchCorrectionLogTypeKey } from './getPunchCorrectionLogTypeKey';

export const punchCorrection: RequestKindRecord = {
  form: { load: () => import('./CorrectionRequestSubmission') },
  details: {
    load: () => import('./PunchCorrectionRequestDetailsInfoScreen'),
    isLoadedOnce: true,
    page: 'PunchCorrectionDetails',
    getPageVariant: (details, t) => {
      const key = getPunchCorrectionLogTypeKey(details);
      // Without a proposed time there is no key, and so no variant.
      return key && t(key);
    },
  },
  // The first text that isn't empty is used: the day, then the clock-in, then the clock-out.
  keyInfo: ({ request, t }) =>
    formatDay(request.date) ||
    label(t('label.punch-in_time'), request.in_time) ||
    label(t('label.punch-out_time'), request.out_time),
  additionalInfo: ({ request }) => request.reason_i18n || request.reason,
  look: ['fingerprint', appColors.Cyan600, appColors.Cyan50],
};
