import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { ApiFailure } from '@/core/http/ApiFailure';
import { useFormDraft } from '@/core/navigation/useFormDraft';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { fetchRequestDetails } from '@/data/requests/requestsApi';
import { t } from '@/i18n/i18n';
import { alerts } from '@/platform/alerts';
import { Signal } from '@/platform/shared/Signal';
import { toKeptAttachments } from './attachmentPayloads';
import { joinEntries } from './joinEntries';
import type {
  RequestFormProps,
  RequestFormSettings,
  RequestWith,
  SharedValues,
} from './RequestFormSettings';
import { type Entries, findArrived, forgetChange, print, type Stored } from './sendChange';

const isReturned = (request?: RequestDetails) => request?.status === 'pending_for_correction';
const countReturns = (request?: RequestDetails) => request?.request_corrections?.length ?? 0;

/** For all forms that change the same request, such as a leave below the form for its ticket. */
const returns = new Signal<[RequestDetails]>();

/** Says that the form has been sent before, and that this has been received after all. */
export const sayArrived = () => alerts.alert('', t('earlier_change_has_arrived'));

/**
 * The values with which a form starts, and again those of the service after an earlier change has
 * turned out to have arrived. `name` is that of the form's draft.
 */
export function useStartValues<
  Own extends FieldValues,
  Body extends object,
  Facts extends object = object,
>(
  name: string,
  settings: RequestFormSettings<Own, Body, Facts>,
  params: RequestFormProps['params'],
) {
  type Values = Own & SharedValues;
  const request = params.requestDetails;

  const takeOver = (stored: RequestDetails) => ({
    ...settings.takeOver(stored as unknown as RequestWith<Facts>),
    reason: stored.reason ?? '',
    kept: toKeptAttachments(stored, settings.isFileListOptional),
  });
  const getStart = (stored: RequestDetails | undefined) =>
    ({
      ...settings.empty,
      reason: '',
      kept: null,
      ...(stored ? takeOver(stored) : settings.start?.(params)),
      picked: [],
    }) as unknown as Values;
  const lists = ['kept', 'picked', ...(settings.numbered ?? [])];
  /** The lists of `next`, with what was entered after `sent`. */
  const joinLists = (next: Values, entered: Values, sent: Entries) =>
    Object.fromEntries(
      lists.map((list) => [
        list,
        entered[list] === next[list]
          ? next[list]
          : joinEntries(next[list] ?? [], entered[list] ?? [], sent[list] ?? []),
      ]),
    ) as Partial<Values>;
  const toStored = (stored: RequestDetails): Stored => ({
    // Whether the request can still be changed is none of the form's facts.
    facts: takeOver({ ...stored, can_update: true }),
    isReturned: isReturned(stored),
  });

  // A changed leave may be sent from the form for its ticket.
  const changed = request ?? params.leaveToFile?.changed;
  const [stored, setStored] = useState(changed);
  const [start, setStart] = useState(() => getStart(request));
  const drafted = useFormDraft(name, start);
  const { alongside } = settings;
  const [arrived] = useState(() => {
    const now = request ? toStored(request) : alongside?.before;
    return now && findArrived(name, now);
  });
  const settleDraft = useEffectEvent(() => {
    if (!arrived) return;
    forgetChange(name);
    if (drafted !== start || alongside) sayArrived();
  });
  useEffect(() => settleDraft(), []);

  const newest = useRef(changed);
  const showReturn = useEffectEvent((now: RequestDetails) => {
    if (now.id !== changed?.id) return;
    newest.current = now;
    setStored(now);
  });
  useEffect(() => returns.add((now) => showReturn(now)), []);

  async function read(): Promise<Stored> {
    const { id = 0, employee, request_type } = changed ?? {};
    const { data } = await fetchRequestDetails(
      { request_id: id, employee_id: employee?.id ?? 0, request_type },
      { isUnasked: true },
    );
    if (!data?.id) throw new Error();
    newest.current = data;
    return toStored(data);
  }

  return {
    start,
    /** Everything that the form would send has arrived before. */
    isDone: !!arrived && !!alongside,
    initial: arrived ? { ...drafted, ...joinLists(start, drafted, arrived.entries) } : drafted,
    printLists: (values: Values): Entries =>
      Object.fromEntries(lists.map((list) => [list, (values[list] ?? []).map(print)])),
    /** The changed request as the form knows it. */
    stored,
    /**
     * Whether the change has to wait because something was shown first: the reason for which the
     * request was returned for correction while the form was open, or the end of the session.
     */
    isHeldBack: async (): Promise<boolean> => {
      if (stored?.status !== 'pending' && !isReturned(stored)) return false;
      try {
        await read();
      } catch (failure) {
        if (failure instanceof ApiFailure && failure.isSaid) return true;
        // Otherwise, the service decides on the change.
      }
      const now = newest.current;
      const isKnown = isReturned(stored) && countReturns(stored) === countReturns(now);
      if (!now || !isReturned(now) || isKnown) return false;
      returns.emit(now);
      const { reason = '' } = now.request_corrections?.at(-1) ?? {};
      alerts.alert(t('returned_for_correction_reason'), reason);
      return true;
    },
    /** For `sendChange`. */
    change: stored && { before: toStored(stored), read },
    /**
     * Starts from the request as it was read last, and returns the lists that change with it. The
     * other values stay as they were entered.
     */
    startAgain: (entered: Values, sent: Entries) => {
      const next = getStart(newest.current);
      setStored(newest.current);
      setStart(next);
      return joinLists(next, entered, sent);
    },
  };
}
