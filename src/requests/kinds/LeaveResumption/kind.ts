/*
 * Registers the return from a leave as a kind of request, with a form and a details screen that
 * are imported only when their `load` is called.
 */
import { appColors } from '@/design-system/palette/appColors';
import { writeRange } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';
import { drawPlannedLeave } from './drawPlannedLeave';

export const leaveResumption: RequestKindRecord = {
  form: { load: () => import('./LeaveResumptionRequestSubmission'), names: ['leave_resumption'] },
  details: {
    load: () => import('./LeaveResumptionRequestDetails'),
    isLoadedOnce: true,
    page: 'LeaveResumptionRequestDetails',
    getPageVariant: ({ leave_request }) => leave_request?.leave_type?.label,
  },
  keyInfo: drawPlannedLeave,
  // `||` instead of `??` lets an empty return date, too, fall back to the planned end of the
  // leave.
  additionalInfo: ({ request: { leave_request, return_date } }) =>
    writeRange(leave_request?.from, return_date || leave_request?.to),
  look: ['userArrowRight', appColors.GreenLight700, appColors.GreenLight50],
};
