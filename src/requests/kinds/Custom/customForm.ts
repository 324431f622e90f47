/*
 * Builds the settings of a form whose fields are known only at run time. Stored answers are
 * matched to the current fields by readAnswers and kept under each field's key; the schema checks
 * them there, and getMetadata turns them back into named entries for the service. The key never
 * leaves the form, so names and types are what link a stored answer to its field. Files travel
 * apart from the answers.
 */
import { z } from 'zod';
import type { Choice } from '@/components/fields/MultiSelect/selection';
import type {
  CustomRequestDetails,
  CustomRequestMetadataEntry,
} from '@/data/requests/custom/CustomRequestType';
import {
  type CustomRequestPayload,
  CustomRequestPost,
  updateCustomRequestPost,
} from '@/data/requests/custom/customRequestActions';
import type { Submission } from '@/data/requests/slices/createRequestAction';
import { t } from '@/i18n/i18n';
import { toWesternDigits } from '@/utils/digits';
import { getLocalizedName } from '@/utils/personNames';
import type { RequestAttachmentPayload } from '../../form/attachmentPayloads';
import type { RequestFormSettings, SharedValues } from '../../form/RequestFormSettings';
import type { CustomFormField } from './getCustomInputs';

/** A text, or several choices; undefined until the field is filled in. */
type Answer = string | Choice[] | undefined;
export type CustomValues = { answers: Record<string, Answer> };
type CustomBody = {
  metadata: CustomRequestMetadataEntry[];
  attachments: (RequestAttachmentPayload & { name: string })[];
};

/** The order in which the service keeps answers. */
const TYPES = ['text', 'number', 'multiple_choice', 'date', 'employees_selector'] as const;

/**
 * Brings each shape of answer to a list of texts. Undefined gives an empty list, but '' gives a
 * list with one blank text, a difference on which getMetadata relies.
 */
function getTexts(answer: Answer): string[] {
  if (answer === undefined) return [];
  if (typeof answer === 'string') return [answer];
  return answer.filter(({ _destroy }) => !_destroy).map(({ value }) => String(value));
}

/** Reports all missing required answers at once. */
const getSchema = (inputs: readonly CustomFormField[]) =>
  z.custom<CustomValues & SharedValues>().superRefine(({ answers, picked, kept }, context) => {
    // Kept files that are marked for deletion do not count, so removing the last one makes a
    // required attachment missing again.
    const hasFile = picked.length > 0 || !!kept?.some((file) => !file.delete);
    for (const input of inputs.filter(({ isOptional }) => !isOptional)) {
      const { type, key } = input;
      if (type === 'attachment') {
        const message = t('attachment_is_required');
        if (!hasFile) context.addIssue({ code: 'custom', path: ['picked'], message });
      } else if (!getTexts(answers[key]).some((text) => text.trim())) {
        const message = t('communication.field_is_required', { name: getLocalizedName(input) });
        context.addIssue({ code: 'custom', path: ['answers', key], message });
      }
    }
  });

/** The company may have named a field in one language only. */
const getKnownName = ({ name_en, name_ar }: Pick<CustomFormField, 'name_en' | 'name_ar'>) =>
  name_en || name_ar;

/**
 * Matches stored answers to fields by type and name. Answers whose field was renamed go to the
 * remaining fields of their type, in order.
 */
function readAnswers(inputs: readonly CustomFormField[], request: CustomRequestDetails) {
  // Copied because `take` removes entries from the list, and the request itself must stay as it
  // is.
  const stored = [...(request.metadata?.fields_value ?? [])];
  // Removes the first matching entry and returns it, so no stored answer can fill two fields.
  const take = (isIts: (entry: CustomRequestMetadataEntry) => boolean) => {
    const place = stored.findIndex(isIts);
    return place < 0 ? undefined : stored.splice(place, 1)[0];
  };
  // All matches by name are made before any fallback. In a single pass, a renamed field could take
  // an entry that a later field would have claimed by name.
  const named = inputs.map((input) =>
    take((entry) => entry.type === input.type && getKnownName(entry) === getKnownName(input)),
  );
  return Object.fromEntries(
    inputs.map(({ key, type, isMultiple }, index): [string, Answer] => {
      const entry = named[index] ?? take((one) => one.type === type);
      const texts = (entry?.value ?? []).map(String);
      // A field without an entry gets an empty list if it takes several choices, and undefined
      // otherwise.
      return [key, isMultiple ? texts.map((value) => ({ label: value, value })) : texts[0]];
    }),
  );
}

/**
 * Going through TYPES first groups the entries by type, and within a type they keep the order of
 * the form. 'attachment' is not among the types, so it makes no entry. Fields with no texts are
 * dropped, while a blank text stays and can overwrite a stored answer.
 */
const getMetadata = (inputs: readonly CustomFormField[], answers: CustomValues['answers']) =>
  TYPES.flatMap((type) =>
    inputs
      .filter((input) => input.type === type)
      .map(({ key, name_en, name_ar }) => ({
        name_en,
        name_ar,
        type,
        value: getTexts(answers[key]).map((text) =>
          type === 'number' ? toWesternDigits(text) : text,
        ),
      })),
  ).filter(({ value }) => value.length > 0);

const getPayload = (
  { attribute, body }: Submission<CustomBody>,
  kindId: number | undefined,
): CustomRequestPayload => ({
  request: { ...body, ...attribute, request_type_id: kindId, request_type: kindId },
});

/** The form of a kind that the company made itself. */
export const getCustomForm = (
  inputs: readonly CustomFormField[],
  kindId: number | undefined,
): RequestFormSettings<CustomValues, CustomBody, CustomRequestDetails> => ({
  page: 'CustomRequestSubmition',
  empty: { answers: {} },
  takeOver: (request) => ({ answers: readAnswers(inputs, request) }),
  schema: getSchema(inputs),
  getBody: ({ answers, picked, kept }, attachments = []) => {
    // Names are paired with attachments by index, which relies on picked files coming before kept
    // ones there too. An attachment beyond the end of the list gets an empty name.
    const names = [
      ...picked.map(({ fileName }) => fileName),
      ...(kept ?? []).map(({ name }) => name),
    ];
    return {
      metadata: getMetadata(inputs, answers),
      attachments: attachments.map((file, index) => ({ ...file, name: names[index] ?? '' })),
    };
  },
  create: (submission) => CustomRequestPost(getPayload(submission, kindId)),
  update: (submission) => updateCustomRequestPost(getPayload(submission, kindId)),
  stays: { afterUpdate: 2000 },
});
