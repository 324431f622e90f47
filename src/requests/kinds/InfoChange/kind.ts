/*
 * Describes this kind of request to the app; its form and its details are imported only when their
 * `load` is called.
 */
import { appColors } from '@/design-system/palette/appColors';
import type { RequestKindRecord } from '../RequestKindRecord';

export const infoChange: RequestKindRecord = {
  form: { load: () => import('./InfoChangeRequestSubmission') },
  details: { load: () => import('./InfoChangeRequestDetails'), page: 'InfoChangeRequestDetails' },
  look: ['pencil', appColors.Yellow800, appColors.Yellow25],
};
