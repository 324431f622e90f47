import type { FieldErrors, FieldValues } from 'react-hook-form';
import type { z } from 'zod';
import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import type { RequestSubmissionScreenParams } from '@/core/navigation/RouteParams';
import type { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { AppDispatch } from '@/core/store/AppState';
import type { getPath } from '@/core/telemetry/getPath';
import type { getScreen } from '@/core/telemetry/getScreen';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Submission } from '@/data/requests/slices/createRequestAction';
import type { TranslationKey } from '@/i18n/i18n';
import type { KeptAttachment, RequestAttachmentPayload } from './attachmentPayloads';

/** What the host hands to every form. */
export type RequestFormProps = {
  params: RequestSubmissionScreenParams;
  /** The button at the end of the host's header, for kinds whose record asks for it. */
  adding: {
    /** Pressed, and not put back yet. */
    isOpen: boolean;
    setIsOpen: (isOpen: boolean) => void;
    /** Whether the form holds something that more can be added to. */
    setHasItems: (hasItems: boolean) => void;
  };
};

/** What the frame asks for in every form. */
export type SharedValues = {
  reason: string;
  /** The edited request's attachments; null in a new request. */
  kept: KeptAttachment[] | null;
  picked: PickedAttachment[];
};

/** An action of the kind's slice; it says itself how the write went. */
type Write<Body extends object> = (submission: Submission<Body>) => Parameters<AppDispatch>[0];

export type FormPage = keyof typeof getScreen & keyof typeof getPath;

/** A stored request with the facts that only its kind has. */
export type RequestWith<Facts extends object> = Omit<RequestDetails, keyof Facts> & Facts;

/** All that one kind of request adds to the frame, beside its fields. */
export type RequestFormSettings<
  Own extends FieldValues,
  Body extends object,
  Facts extends object = object,
> = {
  /** Under this name page views report the form. */
  page?: FormPage;
  empty: Own;
  /** What the route brings along for a new request, such as a day of the calendar. */
  start?: (params: RequestSubmissionScreenParams) => Partial<Own>;
  /** The fields of the request that is changed, once: nothing overwrites what is entered later. */
  takeOver: (request: RequestWith<Facts>) => Partial<Own>;
  /** A stored request without a list of attachments is sent back without one, not with an empty one. */
  isFileListOptional?: boolean;
  /** What single fields must hold; they say themselves what is wrong with them. */
  schema?: z.ZodType<unknown, FieldValues>;
  /** Why the form can't be sent yet, if so; said in an alert. */
  findFault?: (values: Own & SharedValues) => TranslationKey | undefined;
  /** Said in an alert besides the marks at the fields, once nothing but these is wrong. */
  getMissing?: (wrong: FieldErrors<Own>) => string | undefined;
  /** What a new request asks before it is sent, if anything. */
  getQuestion?: (values: Own & SharedValues) => TranslationKey | undefined;
  /** `attachments` is absent when there is nothing to say about them. */
  getBody: (
    values: Own & SharedValues,
    attachments: RequestAttachmentPayload[] | undefined,
  ) => Body;
  create: Write<Body>;
  update?: Write<Body>;
  /** A stored request is never filed anew, whatever it says of itself. */
  isAlwaysUpdated?: boolean;
  /** Where a new request leads; to the lists of requests when absent. */
  goOn?: (navigation: ReturnType<typeof useAppNavigation>) => void;
  /** How long the filed form stays, in milliseconds. */
  stays?: { afterCreate?: number; afterUpdate?: number };
  /** When is a good moment to ask for a review in the store; never, when absent. */
  asksForReview?: 'afterCreate' | 'always';
};
