import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type DefaultValues,
  type FieldErrors,
  type FieldValues,
  type Path,
  type Resolver,
  useForm,
  useWatch,
} from 'react-hook-form';
import { useFormPage } from '@/components/fields/FormScroll/formPage';
import { showReviewPopup } from '@/core/device/showReviewPopup';
import { isUnsure } from '@/core/http/ApiFailure';
import { endForms } from '@/core/navigation/openForms';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useKeptForm } from '@/core/navigation/useFormDraft';
import { useFormExit } from '@/core/navigation/useFormExit';
import { visitAgain } from '@/core/query/visits';
import { followDraft } from '@/core/session/sentDrafts';
import type { AppDispatch, AppState } from '@/core/store/AppState';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { noteNewRequest } from '@/data/requests/lists/useIsNewRequestAwaited';
import type { Sending, Submission } from '@/data/requests/slices/createRequestAction';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { getAttachmentPayloads } from './attachmentPayloads';
import { isUpdatable } from './isUpdatable';
import type { RequestFormProps, RequestFormSettings, SharedValues } from './RequestFormSettings';
import { type Changed, print, sendChange } from './sendChange';
import { sayArrived, useStartValues } from './useStartValues';

type Progress = 'open' | 'sending' | 'filed';

/** The id of the employee for whom the request is filed. */
export function useRequesterId({ user_id, requestDetails }: RequestFormProps['params']): number {
  const userId = useCurrentUser((user) => user?.id);
  return user_id || requestDetails?.employee?.id || userId || 0;
}

/**
 * The name under which a draft is kept: the same for the same form with the same start. `page`
 * comes first, since a kind can have several values of `request_type`; before it `leaveRequest`,
 * since extending a leave and returning from it have the same page.
 */
const nameDraft = (
  { page, start }: Pick<RequestFormSettings<FieldValues, object>, 'page' | 'start'>,
  params: RequestFormProps['params'],
  employeeId: number,
) => {
  const { request_type, request_id, requestDetails, leaveRequest } = params;
  const place =
    requestDetails?.id ??
    // The ticket of a leave, or the day of overtime, which has no field for it.
    params.leaveToFile?.ticketDraft ??
    start?.(params) ??
    params.overtimeRequestData?.date;
  const form = leaveRequest ?? page ?? request_type;
  return `request ${print([form, request_id, employeeId, place])}`;
};

/** State of a request's form, from its start values to the navigation after it was filed. */
export function useRequestForm<
  Own extends FieldValues,
  Body extends object,
  Facts extends object = object,
>(settings: RequestFormSettings<Own, Body, Facts>, { params }: Pick<RequestFormProps, 'params'>) {
  type Values = Own & SharedValues;
  const request = params.requestDetails;
  const employeeId = useRequesterId(params);
  const userId = useCurrentUser((user) => user?.id);
  const isUpdate =
    settings.update !== undefined &&
    (settings.isAlwaysUpdated ? request !== undefined : isUpdatable(request));
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [progress, setProgress] = useState<Progress>('open');
  // A ref, since a second press may come before the next render.
  const newestProgress = useRef(progress);
  const scroll = useFormPage();

  const { schema } = settings;
  const [name] = useState(() => nameDraft(settings, params, employeeId));
  const { start, isDone, initial, stored, isHeldBack, change, printLists, startAgain } =
    useStartValues(name, settings, params);
  const form = useForm<Values>({
    mode: 'onTouched',
    resolver: schema && (zodResolver(schema) as unknown as Resolver<Values>),
    defaultValues: initial as DefaultValues<Values>,
  });
  const [isUnanswered, setIsUnanswered] = useState(false);
  const isOpen = progress !== 'filed';
  useKeptForm({ name, start, getValues: form.getValues, isOpen, isUnanswered });
  const values = useWatch({
    control: form.control,
    compute: ({ reason, kept, picked, ...own }: Values) => own as unknown as Own,
  });

  const leave = useFormExit(progress === 'sending');
  const { afterCreate = 0, afterUpdate = 0 } = settings.stays ?? {};
  const goOn = () => {
    if (settings.goOn && !isUpdate) settings.goOn(navigation);
    // The lists reload by themselves after a request was filed.
    else navigation.popTo('RequestsTabsScreen');
  };

  const move = (next: Progress) => {
    newestProgress.current = next;
    setProgress(next);
  };

  /** Leaves the form, whose content has arrived. */
  function close(): void {
    move('filed');
    if (params.leaveToFile) endForms(params.leaveToFile.leaveDraft);
    // The same request may be open in another form below, with older values.
    if (isUpdate) endForms(name);
    leave(goOn, isUpdate ? afterUpdate : afterCreate);
  }
  const closeIfDone = useEffectEvent(() => {
    if (isDone) close();
  });
  useEffect(() => closeIfDone(), []);

  /** The write that the form would send; undefined if something is missing, which an alert says. */
  function prepare(changes: Partial<Values>): Submission<Body> | undefined {
    const sent = { ...form.getValues(), ...changes };
    const fault = settings.findFault?.(sent);
    if (fault) {
      scroll.revealEmpty();
      alerts.alert('', t(fault));
      return undefined;
    }
    return {
      attribute: { employee_id: employeeId, ...(isUpdate && { request_id: request?.id }) },
      body: settings.getBody(sent, getAttachmentPayloads(sent.kept, sent.picked)),
    };
  }

  const set = (changes: Partial<Values>) => {
    for (const [name, value] of Object.entries(changes)) {
      form.setValue(name as Path<Values>, value, { shouldDirty: true });
    }
  };

  async function file(submission: Submission<Body>, sent: Values): Promise<void> {
    if (newestProgress.current !== 'open') return;
    const write = (isUpdate && settings.update) || settings.create;
    const isTeam = employeeId !== userId;
    const changed = isUpdate ? change : settings.alongside;
    let earlier: Awaited<ReturnType<typeof sendChange>>['earlier'];
    const sendOnce: Sending = async (send) => {
      const { body } = submission;
      const entries = printLists(sent);
      const outcome = await sendChange({
        ...(changed as Changed),
        form: name,
        body,
        entries,
        send,
      });
      earlier = outcome.earlier;
      return outcome.answer;
    };
    move('sending');
    if (changed && (await isHeldBack())) return move('open');
    try {
      const sending = dispatch((next: AppDispatch, getState: () => AppState) =>
        write(submission)(next, getState, changed && sendOnce),
      ).unwrap();
      await (changed ? sending : followDraft(name, sending));
    } catch (failure) {
      if (!isUpdate && isUnsure(failure)) noteNewRequest(isTeam);
      if (isUnsure(failure)) {
        // What the form shows besides its input, such as pending requests, may be older than the
        // request that was sent.
        visitAgain();
        setIsUnanswered(!changed);
      }
      // The action has already shown the reason. The input is kept for another try.
      return move('open');
    }
    if (earlier) {
      sayArrived();
      if (isUpdate) {
        set(startAgain(sent, earlier.entries));
        return move('open');
      }
    }
    if (!isUpdate) noteNewRequest(isTeam);
    close();
    const { asksForReview } = settings;
    if (asksForReview === 'always' || (asksForReview && !isUpdate)) void showReviewPopup();
  }

  async function send(changes: Partial<Values>): Promise<void> {
    if (newestProgress.current !== 'open') return;
    const submission = prepare(changes);
    if (!submission) return;
    const sent = { ...form.getValues(), ...changes };
    const question = isUpdate ? undefined : settings.getQuestion?.(sent);
    if (!question) return file(submission, sent);
    alerts.alert(t('attention'), t(question), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('ok'), onPress: () => void file(submission, sent) },
    ]);
  }

  /** Files the form only once, even if it is called again. `changes` override the form's values. */
  const submit = (changes: Partial<Values> = {}) =>
    form.handleSubmit(
      () => send(changes),
      (wrong) => {
        const missing = settings.getMissing?.(wrong as FieldErrors<Own>);
        if (missing) alerts.alert('', missing);
      },
    )();

  /** Calls `next` if the current step of the form is valid. */
  const proceed = (next: () => void) =>
    form.handleSubmit(() => {
      // Clears touched and submitted state: the next step would open with its errors shown.
      form.reset(undefined, { keepValues: true });
      next();
    })();

  return {
    control: form.control,
    /** The kind's own values as they are now. */
    values,
    set,
    employeeId,
    /** The name of the draft, for values that `useKeptState` keeps beside those of the form. */
    name,
    request: request && stored,
    page: settings.page,
    scroll,
    progress,
    submit,
    prepare,
    proceed,
  };
}
