import { onlineManager } from '@tanstack/react-query';
import { handleApi } from '@/core/http/handleApi';
import { sayFailure } from '@/core/http/sayFailure';
import { runWrite } from '@/core/query/runWrite';
import type { AppDispatch, AppState } from '@/core/store/AppState';
import { createAppThunk } from '@/core/store/createAppThunk';
import { getAppLocale, t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { nameApproval } from '../decidedNames';
import type { Decision } from '../decisions';
import { refreshRequests } from '../refreshRequests';
import { sendDecision } from '../sendDecision';

type Id = number | string;
export type SubmissionAnswer = { message?: string; success?: boolean };

/**
 * Creates an action that loads data for a form. A failure is shown, except with `isQuiet`, for data
 * that the form can do without.
 */
export function createRequestLoad<Answer, Argument = void>(
  type: string,
  request: (argument: Argument, state: AppState) => Promise<Answer>,
  { isQuiet = false } = {},
) {
  return createAppThunk(type, async (argument: Argument, { getState }) => {
    try {
      return await request(argument, getState());
    } catch (failure) {
      // Without a connection the offline cover says why, and the form asks again afterwards.
      if (!isQuiet && onlineManager.isOnline()) sayFailure(failure);
      throw failure;
    }
  });
}

/** Android's default title of an alert, translated only into Arabic. */
const getPlainTitle = () => (getAppLocale() === 'ar' ? t('attention') : 'Alert');

type SubmissionOptions<Argument> = {
  /** Shows only failures. */
  isQuiet?: boolean;
  /** Titles of the alerts. By default, a confirmation has none, and a refusal has "Error". */
  titles?: { confirmed?: 'plain'; refused?: 'plain' | 'none' };
  /**
   * For a decision on an approval. Each approval accepts one decision at a time, whichever screen
   * it comes from.
   */
  decides?: { decision: Decision; getApprovalId: (argument: Argument) => Id };
};

/** Files are represented by their size. */
const shorten = (_: string, value: unknown) =>
  typeof value === 'string' && value.length > 1000 ? value.length : value;

/**
 * The employee and the record that a write changes. Depending on the action, their ids are in the
 * argument itself or in one of its parts, such as `attribute`. What is new has no id yet, so its
 * content tells it apart: somebody may file another request while the first is being sent.
 */
function nameSubject(argument: unknown): string[] {
  const parts = [argument, ...Object.values(Object(argument))].map(Object);
  const find = (field: string) =>
    parts.flatMap(({ [field]: id }) => (id === undefined ? [] : [String(id)]));
  const record = ['request_id', 'approval_id'].flatMap(find);
  if (record.length === 0) return [JSON.stringify(argument, shorten)];
  return [...['userId', 'employee_id'].flatMap(find), ...record];
}

/**
 * Sends a request in another way than directly: a form may first have to find out whether the same
 * change has arrived before.
 */
export type Sending = (send: () => Promise<SubmissionAnswer>) => Promise<SubmissionAnswer>;

/** A dispatched submission. It takes its `Sending` as the store's extra argument. */
export type SubmissionThunk = (
  dispatch: AppDispatch,
  getState: () => AppState,
  sending: Sending | undefined,
) => { unwrap: () => Promise<unknown> };

/**
 * Creates an action that files, changes or decides a request. It shows the result, and reloads what
 * the request affects. Only the same write for the same employee and record counts as a second
 * press.
 */
export function createRequestSubmission<Argument, Answer extends SubmissionAnswer>(
  type: string,
  request: (argument: Argument) => Promise<Answer>,
  { isQuiet = false, titles = {}, decides }: SubmissionOptions<Argument> = {},
) {
  return createAppThunk(type, async (argument: Argument, { dispatch, extra }) => {
    const sendBy = extra as Sending | undefined;
    const run = () => request(argument);
    const decided = decides && nameApproval(decides.getApprovalId(argument));
    const outcome = await runWrite({
      name: decided ? ['decide', decided] : [type, ...nameSubject(argument)],
      send: () => {
        if (decided) return sendDecision(run, { name: decided, decision: decides.decision });
        return sendBy ? (sendBy(run) as Promise<Answer>) : run();
      },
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

/** The body of a request, with the ids for its address. */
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

/**
 * The two writes that most kinds have: POST to the address creates a request, PUT below it changes
 * one.
 */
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

/**
 * Like `createSubmissionPair`, for actions whose ids are not in `attribute` but beside the root of
 * the body.
 */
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
