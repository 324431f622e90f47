/*
 * Holds the rules of the delegation form: how a filed request becomes form values, which value is
 * missing, and how the values become the body that is sent. The days stay in the form as `toDay`
 * returns them; `writeDay` turns them into text for the fields and the body.
 */
import {
  type Delegator,
  submitDelegationRequest,
  updateDelegationRequest,
} from '@/data/requests/delegation/delegationRequestActions';
import { formatInEnglish } from '@/utils/dateFormats';
import { toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';

type DelegationValues = { delegate: { id?: number } | null; from: string; to: string };

type DelegationDetails = {
  delegator?: Partial<Delegator> | null;
  from_date?: string | null;
  to_date?: string | null;
};

/** The format of the fields and of the request body. */
export const writeDay = (day: string) => day && formatInEnglish(day, 'DD MMM, YYYY');

export const delegationForm: RequestFormSettings<
  DelegationValues,
  { delegation_request: object },
  DelegationDetails
> = {
  page: 'DelegationRequestSubmission',
  empty: { delegate: null, from: '', to: '' },
  // The request's `delegator` is the form's `delegate`, and `getBody` sends the same person back
  // as `delegator_id`.
  takeOver: (request) => {
    const { delegator, from_date, to_date } = request;
    return { delegate: delegator ?? null, from: toDay(from_date), to: toDay(to_date) };
  },
  // The delegate is checked first, so an empty form gets only the message about the employee.
  findFault: ({ delegate, from, to }) => {
    if (!delegate) return 'kindly_select_an_employee';
    return from && to ? undefined : 'kindly_select_a_date';
  },
  getBody: ({ delegate, from, to, reason }, attachments) => ({
    delegation_request: {
      delegator_id: delegate?.id,
      from_date: writeDay(from),
      to_date: writeDay(to),
      reason: reason || undefined,
      attachments,
    },
  }),
  // `attribute` is spread last, so its keys win over equal ones in the body.
  create: ({ attribute, body }) => submitDelegationRequest({ ...body, ...attribute }),
  update: ({ attribute, body }) => updateDelegationRequest({ ...body, ...attribute }),
  stays: { afterCreate: 2000, afterUpdate: 2000 },
  asksForReview: 'afterCreate',
};
