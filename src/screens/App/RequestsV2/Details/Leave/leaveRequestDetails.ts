/*
 * Pairs the leave page name with its summary builder; without `Sections`, nothing follows the
 * summary rows.
 */
import type { RequestDetailsView } from '../RequestDetailsView';
import { getLeaveRequestSummaryProperties } from './getLeaveRequestSummaryProperties';

const leaveRequestDetails: RequestDetailsView = {
  page: 'LeaveRequestDetails',
  getSummary: getLeaveRequestSummaryProperties,
};

export default leaveRequestDetails;
