/*
 * Registers the letter as a kind of request: its screens are imported on demand, and its key fact
 * is the name of the letter type.
 */
import { appColors } from '@/design-system/palette/appColors';
import type { RequestKindRecord } from '../RequestKindRecord';

export const letter: RequestKindRecord = {
  form: { load: () => import('./LetterRequestSubmission') },
  details: {
    load: () => import('./LetterRequestDetails'),
    isLoadedOnce: true,
    page: 'LetterRequestDetails',
  },
  keyInfo: ({ request }) => request.letter_type?.name,
  look: ['letter', appColors.Cyan600, appColors.Cyan50],
};
