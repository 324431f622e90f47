/*
 * Registers one record for all company-made kinds, with both screens imported on demand.
 */
import { appColors } from '@/design-system/palette/appColors';
import type { RequestKindRecord } from '../RequestKindRecord';

/** Kinds that a company made itself. */
export const custom: RequestKindRecord = {
  form: { load: () => import('./CustomReqSubmission') },
  details: {
    load: () => import('./CustomRequestDetails'),
    page: 'CustomRequestDetails',
    // These kinds share one page, so the kind's name tells them apart.
    getPageVariant: ({ request_type_i18n }) => request_type_i18n,
  },
  look: ['file', appColors.Yellow800, appColors.Yellow25],
};
