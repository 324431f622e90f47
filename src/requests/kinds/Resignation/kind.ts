/*
 * Describes resignations for the table of request kinds: their screens load on demand, and the
 * reason serves as key info.
 */
import { appColors } from '@/design-system/palette/appColors';
import type { RequestKindRecord } from '../RequestKindRecord';

export const resignation: RequestKindRecord = {
  form: { load: () => import('./ResignationRequestSubmission') },
  details: { load: () => import('./ResignationRequestDetails'), page: 'ResignationRequestDeatils' },
  keyInfo: ({ request }) => request.resignation_reason,
  look: ['file', appColors.Error900, appColors.Error25],
};
