import { appColors } from '@/design-system/palette/appColors';
import { writeRange } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';

export const delegation: RequestKindRecord = {
  form: { load: () => import('./DelegationRequestSubmission'), names: ['delegation'] },
  details: {
    load: () => import('./DelegationRequestDetailsInfoScreen'),
    page: 'DelegationDetails',
  },
  keyInfo: ({ request: { from_date, to_date } }) =>
    // Only the day counts, whatever the time that comes with it.
    writeRange(from_date?.slice(0, 10), to_date?.slice(0, 10)),
  look: ['usersArrowUp', appColors.Teal700, appColors.Teal25],
};
