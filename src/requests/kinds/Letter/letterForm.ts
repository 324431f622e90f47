/*
 * Defines how a letter request is filled in, taken over for editing and sent. The values may hold
 * a type without an id, which the submission screen completes from the loaded types when it
 * submits.
 */
import {
  type LetterType,
  submitLetterRequest,
  updateLetterRequest,
} from '@/data/requests/letter/letterRequestActions';
import { formatInEnglish } from '@/utils/dateFormats';
import type { RequestFormSettings } from '../../form/RequestFormSettings';

type LetterValues = {
  /** An edited request has only the name of its type. */
  type: Pick<LetterType, 'name'> & Partial<LetterType>;
  recipientEn: string;
  recipientAr: string;
};

type LetterDetails = {
  letter_type?: { name?: string } | null;
  directed_to_en?: string | null;
  directed_to_ar?: string | null;
};

export const letterForm: RequestFormSettings<
  LetterValues,
  { letter_request: object },
  LetterDetails
> = {
  page: 'LetterRequestSubmission',
  empty: { type: { name: '' }, recipientEn: '', recipientAr: '' },
  // Missing recipients become empty texts, as the values hold strings only. The type gets no id
  // here.
  takeOver: (request) => {
    const { letter_type, directed_to_en, directed_to_ar } = request;
    return {
      type: { name: letter_type?.name ?? '' },
      recipientEn: directed_to_en ?? '',
      recipientAr: directed_to_ar ?? '',
    };
  },
  // The date is today's at the moment the body is built. `type.id` is undefined for a type taken
  // over from a request, unless the caller passes the full type.
  getBody: ({ type, recipientEn, recipientAr, reason }, attachments) => ({
    letter_request: {
      date: formatInEnglish(new Date(), 'YYYY/MM/DD'),
      letter_type_id: type.id,
      directed_to_en: recipientEn,
      directed_to_ar: recipientAr,
      reason: reason || undefined,
      attachments,
    },
  }),
  create: submitLetterRequest,
  update: updateLetterRequest,
  asksForReview: 'afterCreate',
};
