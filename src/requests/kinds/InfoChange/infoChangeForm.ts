/*
 * Turns an information change request into the settings of the form that edits and sends it. The
 * changeset and the former values decide which sections there are, and these sections decide which
 * faults the schema looks for and which values get Western digits. In the form all values are
 * texts: `takeOver` converts the changeset, and `getBody` lays the edited texts over the original
 * changeset. `create` and `update` then send that body for the employee.
 */
import { z } from 'zod';
import { findPhoneFault } from '@/data/profile/findPhoneFault';
import { isKuwaitAddressField } from '@/data/profile/kuwaitAddress';
import {
  createInfoChangeRequest,
  type InfoChangeRequestPayload,
  updateInfoChangeRequest,
} from '@/data/profile/profileEdits';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { type TranslationKey, t } from '@/i18n/i18n';
import { toWesternDigits } from '@/utils/digits';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import { type Changeset, getInfoSections, type InfoField } from './infoFields';

export type InfoChangeDetails = Omit<RequestDetails, 'changeset' | 'metadata'> & {
  changeset?: Changeset | null;
  old_changeset?: { avatar?: string | null; [field: string]: unknown } | null;
  avatar?: string | null;
  metadata?: { info_change_request_type?: string | null } | null;
};

export type InfoChangeValues = {
  /** All values as texts, as the fields need them. An empty field that was never used has none. */
  changes: Record<string, string | undefined>;
  /** A new photo as a data address. */
  avatar: string;
  avatarName: string;
};

/**
 * Null and undefined become an empty text, but 0 and false become '0' and 'false'. `getBody`
 * converts the original changeset in the same way, so that an unedited value compares as equal.
 */
const toTexts = (changes: Changeset) =>
  Object.fromEntries(Object.entries(changes).map(([key, value]) => [key, String(value ?? '')]));

/**
 * A request without a changeset gets no sections, because no field then counts as asked for.
 */
export const getChangedSections = ({ changeset, old_changeset, metadata }: InfoChangeDetails) =>
  getInfoSections(changeset ?? {}, old_changeset, metadata?.info_change_request_type);

/** Whether the request has a photo other than the present one. */
export function changesPhoto({ avatar, old_changeset, employee }: InfoChangeDetails): boolean {
  // Without former values, the employee's thumbnail is the present photo, or null if there is
  // none. Former values that lack `avatar` leave `present` undefined, and then the photo doesn't
  // count as changed.
  const present = old_changeset ? old_changeset.avatar : (employee?.avatar_thumb ?? null);
  return !!avatar && present !== undefined && avatar !== present;
}

type Fault = readonly [key: string, fault: TranslationKey];

function findFaults(
  field: InfoField,
  isOfContact: boolean,
  changes: InfoChangeValues['changes'],
  asked: Changeset,
): Fault[] {
  const { key, type } = field;
  const text = changes[key] ?? '';
  if (type === 'phone') {
    const code = changes.country_phone_code;
    // A request may change the calling code alone.
    const hasNumber = text !== '' || (asked[key] ?? null) !== null;
    // With only a new calling code, the text is empty and nothing was asked for under the key, so
    // the number isn't checked. If the request had asked for a number and the user clears it, it
    // is checked. The calling code is required in both cases.
    const fault = hasNumber && findPhoneFault(toWesternDigits(text), code);
    return [
      ...(fault ? [[key, fault] as const] : []),
      ...(code ? [] : [['country_phone_code', 'field_is_equired'] as const]),
    ];
  }
  if (type === 'number') {
    // An empty text passes, because the pattern also matches no digits at all; '2.5' and '-1'
    // don't.
    return /^\d*$/.test(toWesternDigits(text)) ? [] : [[key, 'Must_be_a_number']];
  }
  // Spaces alone don't fill a field of an emergency contact. Elsewhere an empty text is allowed,
  // since a request may delete a value.
  return isOfContact && !text.trim() ? [[key, 'field_is_equired']] : [];
}

export function getInfoChangeForm(
  request: InfoChangeDetails,
): RequestFormSettings<
  InfoChangeValues,
  InfoChangeRequestPayload,
  Pick<InfoChangeDetails, 'changeset'>
> {
  const asked = request.changeset ?? {};
  // The sections come from the request and not from what is typed, so a field that the user clears
  // is still checked.
  const sections = getChangedSections(request);
  const numbers = sections
    .flatMap(({ fields }) => fields)
    .filter(({ type }) => type === 'number' || type === 'phone' || type === 'code')
    .map(({ key }) => key);
  return {
    empty: { changes: {}, avatar: '', avatarName: '' },
    takeOver: ({ changeset }) => ({ changes: toTexts(changeset ?? {}) }),
    schema: z.custom<InfoChangeValues>().superRefine(({ changes }, context) => {
      // `z.custom` without a check accepts any value, so these are the only faults that the schema
      // finds.
      const faults = sections.flatMap(({ type, fields }) =>
        fields.flatMap((field) => findFaults(field, type === 'emergency_contact', changes, asked)),
      );
      for (const [key, fault] of faults) {
        context.addIssue({ code: 'custom', path: ['changes', key], message: t(fault) });
      }
    }),
    getBody: ({ changes, avatar, avatarName }) => {
      // Outside a Kuwaiti address, an asked 5 is '5' here and in the form, so it isn't touched and
      // stays the number 5. Edited to '6', it is sent as the text '6'.
      const before = toTexts(asked);
      // Unedited values are sent back unchanged, so that numbers stay numbers and missing values
      // stay missing. Only those of a Kuwaiti address are always sent as texts.
      const touched = Object.entries(changes).filter(
        ([key, text = '']) => text !== (before[key] ?? '') || isKuwaitAddressField(key),
      );
      const written = touched.map(([key, text]) => [
        key,
        numbers.includes(key) ? toWesternDigits(text ?? '') : text,
      ]);
      // The written values come last and so replace the asked ones. Without a new photo, both
      // photo keys are left out.
      return {
        changeset: { ...asked, ...Object.fromEntries(written) },
        ...(avatar && { avatar, avatar_file_name: avatarName }),
      };
    },
    create: ({ attribute, body }) =>
      createInfoChangeRequest({ userId: Number(attribute.employee_id), info_change_request: body }),
    update: ({ attribute: { employee_id, request_id = 0 }, body }) =>
      updateInfoChangeRequest({
        userId: Number(employee_id),
        attribute: { request_id },
        info_change_request: body,
      }),
    isAlwaysUpdated: true,
    stays: { afterUpdate: 2000 },
  };
}
