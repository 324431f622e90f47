import { Typography } from '@/design-system/Typography/Typography';
import { type RequestItemFacts, writeRange } from '../../lists/RequestsListItem/RequestItemFacts';

/** The planned dates of the leave, struck through since the request changes them. */
export const drawPlannedLeave = ({ request: { leave_request } }: RequestItemFacts) => (
  <Typography variant={null} appearance={null} decoration="lineThrough">
    {writeRange(leave_request?.from, leave_request?.to)}
  </Typography>
);
