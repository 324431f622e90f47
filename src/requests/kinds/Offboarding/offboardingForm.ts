/*
 * Holds the rules of the offboarding form: its empty values, how a stored request fills it, what
 * keeps it from being sent and what body it sends. On editing, `takeOver` produces the values; the
 * screen resolves type and reason with `findOption` and adds the last two flags; `findFault` and
 * `getBody` rely on that having happened. Days are kept as text, with an empty string for none.
 */
import type {
  OffboardingInitiator,
  OffboardingOption,
} from '@/data/requests/offboarding/OffboardingFormData';
import {
  changeOffboardingRequest,
  fileOffboardingRequest,
} from '@/data/requests/offboarding/offboardingRequests';
import type { TranslationKey } from '@/i18n/i18n';
import { getAttachmentPayloads } from '../../form/attachmentPayloads';
import { toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';

export type OffboardingValues = {
  /** Null if a stored request has none. */
  initiator: OffboardingInitiator | null;
  /** Keys of the company's options; in an edited request they may be labels. */
  type: string;
  cause: string;
  details: string;
  communicationDay: string;
  /** The employee hasn't been told yet. */
  isUnspoken: boolean;
  lastDay: string;
  isRegrettable: boolean;
  isRehirable: boolean;
  /** Both are set by the form when it is sent. */
  isForOther: boolean;
  isTypeRequired: boolean;
};

type OffboardingDetails = {
  initiator?: string | null;
  last_working_day?: string | null;
  date?: string | null;
  communication_date?: string | null;
  termination_details?: string | null;
  reason?: string | null;
  termination_type?: string | null;
  termination_reason?: string | null;
  regrettable_departure?: boolean | null;
  eligible_for_rehire?: boolean | null;
};

/**
 * Used to narrow the stored text to a known initiator; anything else becomes null in `takeOver`.
 */
const INITIATORS = ['employee', 'employer'] as const;

const EMPTY: OffboardingValues = {
  initiator: 'employee',
  type: '',
  cause: '',
  details: '',
  communicationDay: '',
  isUnspoken: false,
  lastDay: '',
  isRegrettable: false,
  isRehirable: false,
  isForOther: false,
  isTypeRequired: false,
};

/** Another initiator has other types and reasons, so all that was entered is cleared. */
export const startAnew = (initiator: OffboardingInitiator) => ({
  ...EMPTY,
  initiator,
  picked: [],
});

/** If the company has no options, the stored value is kept. */
export function findOption(options: readonly OffboardingOption[], value: string) {
  // Must come before the check for an empty list, or an empty value would turn into an option with
  // an empty key and label.
  if (!value) return undefined;
  if (options.length === 0) return { key: value, label: value };
  // Labels count too, because an edited request may hold one: with the option `end` / "End of
  // contract", either text finds the same option.
  return options.find(({ key, label }) => key === value || label === value);
}

/**
 * Returns the first fault only, so the order of the checks decides which message the user sees. A
 * missing reason from the list is not a fault, but blank details are.
 */
function findFault(values: OffboardingValues): TranslationKey | undefined {
  const { communicationDay, lastDay } = values;
  if (!values.initiator) return 'kindlySelectInitiator';
  if (values.isTypeRequired && !values.type) return 'kindlySelectTerminationType';
  if (!values.details.trim()) return 'kindlyEnterTerminationDetails';
  // The communication day matters just for a request about somebody else who has already been
  // told.
  const isSpokenOf = values.isForOther && !values.isUnspoken;
  if (isSpokenOf && !communicationDay) return 'kindlySelectCommunicationDate';
  if (!lastDay) return 'kindlySelectLastWorkingDate';
  // Days in the form YYYY-MM-DD sort as text in calendar order. With a last day of 2026-03-31,
  // 2026-03-30 passes, while 2026-03-31 itself is a fault.
  return isSpokenOf && communicationDay >= lastDay
    ? 'communicationDateMustBeBeforeLastWorkingDay'
    : undefined;
}

export const offboardingForm: RequestFormSettings<
  OffboardingValues,
  { offboarding_request: object },
  OffboardingDetails
> = {
  page: 'OffboardingRequestSubmission',
  empty: EMPTY,
  takeOver: (details) => {
    // A missing communication date is read as "not told yet" only if the employer initiated the
    // offboarding, which is also the condition for showing that switch.
    const isByEmployer = details.initiator === 'employer';
    return {
      initiator: INITIATORS.find((one) => one === details.initiator) ?? null,
      type: details.termination_type ?? '',
      cause: details.termination_reason ?? '',
      details: details.termination_details ?? details.reason ?? '',
      communicationDay: toDay(details.communication_date),
      isUnspoken: isByEmployer && !details.communication_date,
      lastDay: toDay(details.last_working_day ?? details.date),
      isRegrettable: !!details.regrettable_departure,
      isRehirable: !!details.eligible_for_rehire,
    };
  },
  findFault,
  // `isForOther` is taken out because it decides on fields without being sent itself. The fields
  // for employers are then added as a group, and an untold employee gets no communication date.
  getBody: ({ kept, picked, isForOther, ...values }) => {
    // A picked file needs both its content and a name to be included.
    const files = picked.filter(({ base64, fileName }) => base64 && fileName);
    const attachments = getAttachmentPayloads(kept, files);
    return {
      offboarding_request: {
        last_working_day: values.lastDay,
        initiator: values.initiator,
        termination_details: values.details.trim(),
        termination_type: values.type || undefined,
        ...(isForOther && {
          regrettable_departure: values.isRegrettable,
          eligible_for_rehire: values.isRehirable,
          communication_date: values.isUnspoken ? undefined : values.communicationDay,
        }),
        termination_reason: values.cause || undefined,
        attachments: attachments?.length ? attachments : undefined,
      },
    };
  },
  create: fileOffboardingRequest,
  update: changeOffboardingRequest,
  asksForReview: 'afterCreate',
};
