import { appColors } from '@/design-system/palette/appColors';
import { writeRange } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const delegation: RequestKindRecord = {
  form: { load: () => import('./DelegationRequestSubmission') },
  details: {
    load: () => import('./DelegationRequestDetailsInfoScreen'),
    page: 'DelegationDetails',
  },
  keyInfo: ({ request: { from_date, to_date } }) =>
    // The service may add a time to the dates, which is cut off.
    writeRange(from_date?.slice(0, 10), to_date?.slice(0, 10)),
  look: ['usersArrowUp', appColors.Teal700, appColors.Teal25],
};
