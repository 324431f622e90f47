/*
 * Registers offboarding with its form, details page, summary texts and look; both screens are
 * imported on demand, when their `load` is called.
 */
import { appColors } from '@/design-system/palette/appColors';
import { formatDay } from '@/utils/dateFormats';
import type { RequestKindRecord } from '../RequestKindRecord';

export const offboarding: RequestKindRecord = {
  form: {
    load: () => import('./OffboardingRequestSubmission'),
    names: ['offboarding', 'offboarding_request'],
  },
  details: { load: () => import('./OffboardingRequestDetails'), page: 'OffboardingRequestDetails' },
  keyInfo: ({ request }) => request.termination_type_i18n || request.termination_type,
  // Falls back to `date` in the same way as the details page.
  additionalInfo: ({ request }) => formatDay(request.last_working_day || request.date),
  look: ['file', appColors.Error900, appColors.Error25],
};
