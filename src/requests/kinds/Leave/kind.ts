import { appColors } from '@/design-system/palette/appColors';
import { inBrackets, joinWords, writeRange } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const leave: RequestKindRecord = {
  form: { load: () => import('./LeaveRequestSubmission'), names: ['leave'] },
  details: { load: () => import('./LeaveRequestDetailsScreen'), isLoadedOnce: true },
  keyInfo: ({ request, t }) =>
    joinWords(writeRange(request.from, request.to), inBrackets(request.applied_days, t)),
  look: ['clockSnooze', appColors.Error900, appColors.Error25],
};
