import type { FieldErrors, FieldValues } from 'react-hook-form';
import type { z } from 'zod';
import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import type { RequestSubmissionScreenParams } from '@/core/navigation/RouteParams';
import type { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { getPath } from '@/core/telemetry/getPath';
import type { getScreen } from '@/core/telemetry/getScreen';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Submission, SubmissionThunk } from '@/data/requests/slices/createRequestAction';
import type { TranslationKey } from '@/i18n/i18n';
import type { KeptAttachment, RequestAttachmentPayload } from './attachmentPayloads';
import type { Changed } from './sendChange';

/** Props that `RequestSubmissionScreen` passes to every form. */
export type RequestFormProps = {
  params: RequestSubmissionScreenParams;
  /** The "add" button at the end of the screen's header, for kinds with `hasAddButton`. */
  adding: {
    /** Set when the button is pressed; the form resets it. */
    isOpen: boolean;
    setIsOpen: (isOpen: boolean) => void;
    /** Whether the form already has an item, so that another one can be added. */
    setHasItems: (hasItems: boolean) => void;
  };
};

/** Values for which the frame has the fields. */
export type SharedValues = {
  reason: string;
  /** The edited request's attachments; null in a new request. */
  kept: KeptAttachment[] | null;
  picked: PickedAttachment[];
};

/** An action of the kind's slice, which shows the message about its own success or failure. */
type Write<Body extends object> = (submission: Submission<Body>) => SubmissionThunk;

export type FormPage = keyof typeof getScreen & keyof typeof getPath;

/** A stored request with the fields that only its kind has. */
export type RequestWith<Facts extends object> = Omit<RequestDetails, keyof Facts> & Facts;

/** What a kind of request defines for the frame, apart from the components of its fields. */
export type RequestFormSettings<
  Own extends FieldValues,
  Body extends object,
  Facts extends object = object,
> = {
  /** Under this name page views report the form. */
  page?: FormPage;
  empty: Own;
  /** Start values of a new request from the route's parameters, such as a day of the calendar. */
  start?: (params: RequestSubmissionScreenParams) => Partial<Own>;
  /**
   * Start values from the edited request. Called only once, so that nothing overwrites later input.
   */
  takeOver: (request: RequestWith<Facts>) => Partial<Own>;
  /**
   * Lists with the ids of stored entries, such as expenses. When an earlier change turns out to
   * have arrived, the form takes them over again.
   */
  numbered?: readonly (keyof Own & string)[];
  /** For a new request that is sent together with a changed one: what tells whether both arrived. */
  alongside?: Changed;
  /** If a stored request has no list of attachments, none is sent back instead of an empty one. */
  isFileListOptional?: boolean;
  /** Validates single fields, which show their errors themselves. */
  schema?: z.ZodType<unknown, FieldValues>;
  /** The reason why the form can't be sent yet, for an alert. */
  findFault?: (values: Own & SharedValues) => TranslationKey | undefined;
  /**
   * The text of an alert in addition to the errors at the fields, for errors that are easily
   * overlooked.
   */
  getMissing?: (wrong: FieldErrors<Own>) => string | undefined;
  /** The text of a confirmation before a new request is sent. */
  getQuestion?: (values: Own & SharedValues) => TranslationKey | undefined;
  /** `attachments` is undefined when the body must not have a list of them. */
  getBody: (
    values: Own & SharedValues,
    attachments: RequestAttachmentPayload[] | undefined,
  ) => Body;
  create: Write<Body>;
  update?: Write<Body>;
  /**
   * An edited request is always updated, even if `isUpdatable` says that it has to be filed as a
   * new one.
   */
  isAlwaysUpdated?: boolean;
  /** Navigates on after a new request was filed; by default, to the lists of requests. */
  goOn?: (navigation: ReturnType<typeof useAppNavigation>) => void;
  /** How long the form stays open after it was filed, in milliseconds. */
  stays?: { afterCreate?: number; afterUpdate?: number };
  /** When to ask for a review in the app store; by default, never. */
  asksForReview?: 'afterCreate' | 'always';
};
