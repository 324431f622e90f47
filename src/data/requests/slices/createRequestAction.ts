import { ApiFailure } from '@/core/http/ApiFailure';
import { handleApi } from '@/core/http/handleApi';
import { sayFailure } from '@/core/http/sayFailure';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import type { AppState } from '@/core/store/AppState';
import { createAppThunk } from '@/core/store/createAppThunk';
import { alerts } from '@/platform/alerts';
import { restartRequestLists } from '../lists/refreshRequestLists';

type Id = number | string;
export type SubmissionAnswer = { message?: string; success?: boolean };

/** Loads what a form needs. A failure is said, except for what a form can do without. */
export function createRequestLoad<Answer, Argument = void>(
  type: string,
  request: (argument: Argument, state: AppState) => Promise<Answer>,
  { isQuiet = false } = {},
) {
  return createAppThunk(type, async (argument: Argument, { getState }) => {
    try {
      return await request(argument, getState());
    } catch (failure) {
      if (!isQuiet) sayFailure(failure);
      throw failure;
    }
  });
}

/** What a write changes: every list of requests, the days that a leave reserves, and the calendar. */
function refreshRequests() {
  void restartRequestLists(queryClient);
  void queryClient.invalidateQueries({ queryKey: QueryKeys.leaves.all() });
  void queryClient.invalidateQueries({ queryKey: QueryKeys.attendance.all() });
}

/**
 * Files, changes or decides a request: says how it went, and has every list of requests loaded
 * anew. A quiet one says only failures.
 */
export function createRequestSubmission<Argument, Answer extends SubmissionAnswer>(
  type: string,
  request: (argument: Argument) => Promise<Answer>,
  { isQuiet = false } = {},
) {
  return createAppThunk(type, async (argument: Argument) => {
    try {
      const answer = await request(argument);
      // The service may take a call and still refuse what it asks.
      if (answer.message && (!isQuiet || answer.success === false)) {
        alerts.alert('', answer.message);
      }
      refreshRequests();
      return answer;
    } catch (failure) {
      sayFailure(failure);
      // The service may have done it all the same; then the lists are where people see it.
      if (failure instanceof ApiFailure && !failure.status) refreshRequests();
      throw failure;
    }
  });
}

/** A request's body with the ids that make its address. */
export type Submission<Body extends object = object> = {
  attribute: { employee_id: Id; request_id?: Id };
  body: Body;
};

/** The two writes that most kinds have: filing at the address, changing below it. */
export function createSubmissionPair<Body extends object>(
  types: { create: string; update: string },
  getAddress: (employeeId: Id) => string,
) {
  const create = ({ attribute, body }: Submission<Body>) =>
    handleApi<SubmissionAnswer>({
      url: getAddress(attribute.employee_id),
      method: 'POST',
      data: body,
    });
  const update = ({ attribute, body }: Submission<Body>) =>
    handleApi<SubmissionAnswer>({
      url: `${getAddress(attribute.employee_id)}/${attribute.request_id}`,
      method: 'PUT',
      data: body,
    });
  return [
    createRequestSubmission(types.create, create),
    createRequestSubmission(types.update, update),
  ] as const;
}
