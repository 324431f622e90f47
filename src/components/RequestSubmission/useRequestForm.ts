/*
 * Runs a request form from opening to leaving, with the parts that differ by kind supplied by
 * `settings`. On opening it loads what the fields need, and only then copies an existing request
 * into the form. `submit` checks the values and hands them to `send`, which builds the body,
 * creates or updates the request and schedules the way back to the request list. The ref
 * `progress` guards this path, while the two state flags only tell the screen that it is busy.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type DefaultValues, type FieldValues, useForm } from 'react-hook-form';
import { useStore } from 'react-redux';
import { showReviewPopup } from '@/core/device/showReviewPopup';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { AppState } from '@/core/store/AppState';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { getAttachmentPayloads, toKeptAttachments } from './attachmentPayloads';
import type { RequestFormProps, RequestFormSettings, SharedValues } from './RequestFormSettings';

/** A request that may neither be changed nor corrected is filed anew. */
export const isChanged = (request: RequestDetails | undefined): request is RequestDetails =>
  request !== undefined && (!!request.can_update || request.status === 'pending_for_correction');

/** The life of a request's form: what it offers, what it takes over, its one submission, its end. */
export function useRequestForm<Own extends FieldValues, Body extends object>(
  settings: RequestFormSettings<Own, Body>,
  { params }: Pick<RequestFormProps, 'params'>,
) {
  type Values = Own & SharedValues;
  const request = params.requestDetails;
  const userId = useCurrentUser((user) => user?.id);
  // The employee named in the route goes before the signed-in user, so a form can be filed for
  // someone else. If neither is known the id is 0.
  const employeeId = params.user_id || userId || 0;
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const navigation = useAppNavigation();
  const { isFocused } = useNavigation();
  const [isLoading, setIsLoading] = useState(true);
  const [isSending, setIsSending] = useState(false);
  // A ref and not state, because a second press can come before the next render and must already
  // see 'sending'. It goes back to 'open' only after a failure; 'filed' is final, so the form
  // can't be sent again while it waits to close.
  const progress = useRef<'open' | 'sending' | 'filed'>('open');
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  const form = useForm<Values>({
    defaultValues: {
      ...settings.empty,
      ...settings.start?.(params),
      reason: '',
      kept: null,
      picked: [],
    } as unknown as DefaultValues<Values>,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a form opens once, for one request.
  useEffect(() => {
    // Cleared on unmount, so that loads which finish late neither reset the form nor set state on
    // a screen that is gone.
    let isOpen = true;
    const loads = settings.load?.({ employeeId, params }) ?? [];
    // `allSettled` waits for all loads and goes on even if some fail, so one failed list doesn't
    // leave the form busy for good. The request is taken over only afterwards, because `takeOver`
    // also reads the store that these loads may fill.
    void Promise.allSettled(loads.map((load) => dispatch(load))).then(() => {
      if (!isOpen) return;
      if (request) {
        // Later spreads win: current values first, then what the request says. Fields that
        // `takeOver` doesn't return keep their value, as does `picked`. The reset also makes the
        // result the form's new defaults.
        form.reset({
          ...form.getValues(),
          ...settings.takeOver(request, store.getState()),
          reason: request.reason ?? '',
          kept: toKeptAttachments(request),
        });
      }
      setIsLoading(false);
    });
    return () => {
      isOpen = false;
      clearTimeout(leaving.current);
    };
  }, []);

  const leave = () => {
    // Checked when the timer fires, not when it is set: a user who has meanwhile opened another
    // screen isn't pulled back to the list.
    if (isFocused()) navigation.popTo('RequestsTabsScreen', { resetRequests: true });
  };

  async function send(values: Values): Promise<void> {
    const body = settings.getBody(values, getAttachmentPayloads(values.kept, values.picked));
    const isUpdate = isChanged(request) && settings.update !== undefined;
    // A request that can't be changed takes the `create` path even though it filled the form, and
    // so does one whose kind has no `update`. Only an update carries `request_id`; spreading false
    // adds nothing to the attributes.
    const write = (isUpdate && settings.update) || settings.create;
    const attribute = { employee_id: employeeId, ...(isUpdate && { request_id: request.id }) };
    // What follows runs only if this resolves. A rejection goes up to `submit`, which opens the
    // form again, so a failed write neither counts as filed nor closes the screen.
    await (dispatch(write({ attribute, body })) as unknown as Unwrappable).unwrap();
    progress.current = 'filed';
    if (!isUpdate && settings.asksForReview) void showReviewPopup();
    const { afterCreate = 0, afterUpdate = 0 } = settings.stays ?? {};
    leaving.current = setTimeout(leave, isUpdate ? afterUpdate : afterCreate);
  }

  /** Files the form once, however often it is pressed. `changes` are made to its values first. */
  async function submit(changes: Partial<Values> = {}): Promise<void> {
    if (progress.current !== 'open') return;
    const values = { ...form.getValues(), ...changes };
    // Checked with the changes already merged in and before `progress` moves on, so a fault leaves
    // the form open and can be corrected and sent again.
    const fault = settings.findFault?.(values);
    if (fault) return alerts.alert('', t(fault));
    progress.current = 'sending';
    setIsSending(true);
    try {
      await send(values);
    } catch {
      // The action has said why. What was entered stays, for another try.
      progress.current = 'open';
    }
    setIsSending(false);
  }

  return {
    ...form,
    employeeId,
    request,
    page: settings.page,
    /** Loading what the fields offer, or sending. */
    isBusy: isLoading || isSending,
    submit,
  };
}

type Unwrappable = { unwrap: () => Promise<unknown> };
