import { handleApi } from '@/core/http/handleApi';
import { sayFailure } from '@/core/http/sayFailure';
import { runWrite } from '@/core/query/runWrite';
import type { AppState } from '@/core/store/AppState';
import { createAppThunk } from '@/core/store/createAppThunk';
import { getAppLocale, t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { nameApproval } from '../decidedNames';
import type { Decision } from '../decisions';
import { refreshRequests } from '../refreshRequests';
import { sendDecision } from '../sendDecision';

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

/** The platform's own title, for which Arabic has a word. */
const getPlainTitle = () => (getAppLocale() === 'ar' ? t('attention') : 'Alert');

type SubmissionOptions<Argument> = {
  /** Says only failures. */
  isQuiet?: boolean;
  /** Over what the service confirms stands nothing, over a refusal "Error", unless said here. */
  titles?: { confirmed?: 'plain'; refused?: 'plain' | 'none' };
  /** It decides on an approval: one decision at a time, from wherever it is pressed. */
  decides?: { decision: Decision; getApprovalId: (argument: Argument) => Id };
};

/** Files, changes or decides a request: says how it went, and has read again what that touches. */
export function createRequestSubmission<Argument, Answer extends SubmissionAnswer>(
  type: string,
  request: (argument: Argument) => Promise<Answer>,
  { isQuiet = false, titles = {}, decides }: SubmissionOptions<Argument> = {},
) {
  return createAppThunk(type, async (argument: Argument, { dispatch }) => {
    const decided = decides && nameApproval(decides.getApprovalId(argument));
    const outcome = await runWrite({
      name: decided ? ['decide', decided] : [type],
      send: () =>
        decided
          ? sendDecision(() => request(argument), { name: decided, decision: decides.decision })
          : request(argument),
      changes: () => refreshRequests(dispatch, decided ?? 'new'),
      isReadAfterRefusal: decided !== undefined,
      onError: (failure) =>
        sayFailure(failure, titles.refused && (titles.refused === 'plain' ? getPlainTitle() : '')),
      onSuccess: ({ message }) => {
        if (message && !isQuiet) alerts.alert(titles.confirmed ? getPlainTitle() : '', message);
      },
    });
    if (outcome.status === 'taken') return outcome.answer;
    throw outcome.status === 'refused' ? outcome.failure : new Error('It is being sent already');
  });
}

/** A request's body with the ids that make its address. */
export type Submission<Body extends object = object> = {
  attribute: { employee_id: Id; request_id?: Id };
  body: Body;
};

type Address = (employeeId: Id) => string;

const postTo = (getAddress: Address, { attribute, body }: Submission) =>
  handleApi<SubmissionAnswer>({
    url: getAddress(attribute.employee_id),
    method: 'POST',
    data: body,
  });

const putTo = (getAddress: Address, { attribute, body }: Submission) =>
  handleApi<SubmissionAnswer>({
    url: `${getAddress(attribute.employee_id)}/${attribute.request_id}`,
    method: 'PUT',
    data: body,
  });

/** The two writes that most kinds have: filing at the address, changing below it. */
export function createSubmissionPair<Body extends object>(
  types: { create: string; update: string },
  getAddress: Address,
  options: Pick<SubmissionOptions<Submission<Body>>, 'titles'> = {},
) {
  return [
    createRequestSubmission(
      types.create,
      (submission: Submission<Body>) => postTo(getAddress, submission),
      options,
    ),
    createRequestSubmission(
      types.update,
      (submission: Submission<Body>) => putTo(getAddress, submission),
      options,
    ),
  ] as const;
}

/** The same for kinds whose ids stand beside the body's root, under the names given. */
export function createRootedPair<Root extends string, IdName extends string>(
  types: { create: string; update: string },
  { root, idName }: { root: Root; idName: IdName },
  getAddress: Address,
  titles?: SubmissionOptions<object>['titles'],
) {
  type Argument = { [Name in Root]: object } & { [Name in IdName]: Id } & { request_id?: Id };
  const read = (argument: Argument): Submission => ({
    attribute: { employee_id: argument[idName], request_id: argument.request_id },
    body: { [root]: argument[root] },
  });
  return [
    createRequestSubmission(
      types.create,
      (argument: Argument) => postTo(getAddress, read(argument)),
      { titles },
    ),
    createRequestSubmission(
      types.update,
      (argument: Argument) => putTo(getAddress, read(argument)),
      { titles },
    ),
  ] as const;
}
