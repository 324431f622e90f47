/*
 * Tells the shared request form how to start, fill, check and send a resignation. An existing
 * request goes through takeOver into form values, findFault checks those, and getBody turns them
 * into the body for create or update.
 */
import {
  ResignationRequestPost,
  ResignationRequestUpdate,
} from '@/data/requests/resignation/resignationRequestActions';
import { showDay, toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';

/** One of the company's reasons. A request that is changed knows its own by name only. */
export type ResignationCause = { label: string; id?: string };
type ResignationValues = { lastDay: string; cause: ResignationCause | null };
type ResignationDetails = { date?: string | null; resignation_reason?: string | null };

export const resignationForm: RequestFormSettings<
  ResignationValues,
  { resignation_request: object },
  ResignationDetails
> = {
  page: 'ResignationRequestSubmission',
  empty: { lastDay: '', cause: null },
  takeOver: (request) => {
    const { date, resignation_reason: label } = request;
    // A missing or empty label gives no cause, so findFault asks for one.
    return { lastDay: toDay(date), cause: label ? { label } : null };
  },
  findFault: ({ lastDay, cause }) => {
    if (!lastDay) return 'kindlySelectLastWorkingDate';
    return cause ? undefined : 'kindlySelectReason';
  },
  // A cause from takeOver has no id, so resignation_reason is undefined until an option with an id
  // is chosen.
  getBody: ({ lastDay, cause, reason }, attachments) => ({
    resignation_request: {
      date: showDay(lastDay),
      reason,
      resignation_reason: cause?.id,
      attachments,
    },
  }),
  create: ResignationRequestPost,
  update: ResignationRequestUpdate,
  asksForReview: 'afterCreate',
};
