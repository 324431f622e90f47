/*
 * Describes hiring requests to the rest of the app: the screens, imported on demand, the key fact
 * and the look.
 */
import { appColors } from '@/design-system/palette/appColors';
import { i18n } from '@/i18n/i18n';
import { label } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const hiring: RequestKindRecord = {
  form: { load: () => import('./HiringRequestSubmission') },
  details: {
    load: () => import('./HiringRequestDetails'),
    isLoadedOnce: true,
    page: 'HiringRequestDetails',
  },
  // The title follows the app's language: 'ar' takes `title_ar`, every other language `title_en`.
  keyInfo: ({ request, t }) =>
    label(
      t('label.job_title'),
      i18n.resolvedLanguage === 'ar' ? request.title_ar : request.title_en,
    ),
  look: ['userGroup', appColors.Violet800, appColors.Violet25],
};
