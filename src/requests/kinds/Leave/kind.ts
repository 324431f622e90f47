/*
 * Registers the leave with the requests feature: its form, its details page and its look in lists.
 */
import { appColors } from '@/design-system/palette/appColors';
import { inBrackets, joinWords, writeRange } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';
import { getLeaveTypeLabel } from './getLeaveTypeLabel';

export const leave: RequestKindRecord = {
  form: { load: () => import('./LeaveRequestSubmission') },
  details: {
    // The screen's module is imported only when `load` is called.
    load: () => import('./LeaveRequestDetailsScreen'),
    isLoadedOnce: true,
    page: 'LeaveRequestDetails',
    getPageVariant: getLeaveTypeLabel,
  },
  // The leave's period, followed by its applied days in brackets.
  keyInfo: ({ request, t }) =>
    joinWords(writeRange(request.from, request.to), inBrackets(request.applied_days, t)),
  look: ['clockSnooze', appColors.Error900, appColors.Error25],
};
