/*
 * Tells the shared request form how an excuse starts, what it must contain and how it is sent. A
 * new form starts from `empty` and the route's `start` values, a changed one from `takeOver`,
 * which translates the stored request into form values. `findFault` names what is missing, and
 * `getBody` builds the payload that `create` or `update` completes with its `attribute`.
 */
import {
  createExcuseRequest,
  updateExcuseRequest,
} from '@/data/requests/excuse/excuseRequestActions';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { TranslationKey } from '@/i18n/i18n';
import type { RequestAttachmentPayload } from '../../form/attachmentPayloads';
import { toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import { EMPTY_EXCUSE, type ExcuseValues } from './ExcuseValues';

type ExcuseRequestPayload = {
  excuse_request: {
    date: string;
    excuse_type: string;
    reason_type: string;
    employee_shift_id?: number;
    /** Minutes. */
    excuse_time?: string;
    from_time?: string;
    to_time?: string;
    reason?: string;
    attachments?: RequestAttachmentPayload[];
  };
};

/** The first value that is missing; "Submit" is disabled until there is none. */
export function findExcuseFault({
  date,
  type,
  reasonType,
}: ExcuseValues): TranslationKey | undefined {
  // The order decides which message comes up: with both date and type empty, the date is asked for
  // first.
  if (!date) return 'kindly_select_a_date';
  if (!type) return 'kindly_select_Type';
  return reasonType ? undefined : 'kindly_select_Excuse_Type';
}

/** Expects values from `getFiledExcuse`, which adds the shift and caps the minutes. */
export const excuseForm: RequestFormSettings<ExcuseValues, ExcuseRequestPayload, ExcuseDetails> = {
  page: 'ExcuseRequestSubmission',
  empty: EMPTY_EXCUSE,
  // The defaults let the form open without any `excuseRequestData`; the date and type are then
  // empty.
  start: ({ excuseRequestData: { date, excuse_type, shiftIndex } = {} }) => ({
    date: date ?? '',
    type: (excuse_type ?? '') as ExcuseValues['type'],
    shiftIndex: shiftIndex ?? 0,
  }),
  takeOver,
  findFault: findExcuseFault,
  // Null minutes leave `excuse_time` undefined, whereas 0 is sent as "0". The times go in as a
  // pair: if either is empty, the spread adds neither.
  getBody: ({ date, type, reasonType, shiftId, minutes, from, to, reason }, attachments) => ({
    excuse_request: {
      date,
      excuse_type: type,
      reason_type: reasonType,
      employee_shift_id: shiftId ?? undefined,
      excuse_time: minutes === null ? undefined : String(minutes),
      ...(from && to && { from_time: from, to_time: to }),
      reason: reason || undefined,
      attachments,
    },
  }),
  // The employee is added here, since the form's body doesn't name one.
  create: ({ attribute: { employee_id }, body }) =>
    createExcuseRequest({ excuse_request: { ...body.excuse_request, employee_id } }),
  // `attribute` is spread last, so its values win over equally named ones of the body.
  update: ({ attribute, body }) =>
    updateExcuseRequest({ excuse_request: { ...body.excuse_request, ...attribute } }),
  stays: { afterCreate: 300, afterUpdate: 300 },
};

type ExcuseDetails = RequestDetails & {
  date?: string;
  excuse_type?: ExcuseValues['type'];
  reason_type?: string;
  from_time?: string;
  to_time?: string;
  excuse_time?: number | string;
  employee_shift?: { id?: number } | null;
};

/**
 * The reason is put in lower case to match the form's own values: "Personal" becomes `personal`.
 * Missing values become the form's empty ones.
 */
function takeOver(request: ExcuseDetails): Partial<ExcuseValues> {
  // A missing time gives NaN and an empty one gives 0; `|| null` below turns both into null, while
  // "45" becomes 45.
  const minutes = Number(request.excuse_time);
  return {
    type: request.excuse_type ?? '',
    reasonType: (request.reason_type?.toLowerCase() ?? '') as ExcuseValues['reasonType'],
    date: toDay(request.date),
    shiftId: request.employee_shift?.id ?? null,
    minutes: minutes || null,
    from: request.from_time ?? '',
    to: request.to_time ?? '',
  };
}
