import type { ComponentType, ReactNode } from 'react';
import type { getPath } from '@/core/telemetry/getPath';
import type { getScreen } from '@/core/telemetry/getScreen';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { RequestDrawing } from '@/data/requests/RequestDrawing';
import type { Translate } from '@/i18n/i18n';
import type { RequestFormProps } from '../form/RequestFormSettings';
import type { RequestItemFacts } from '../lists/RequestsListItem/RequestItemFacts';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/** Drawing, text, background. Without colours: those of the theme. */
export type RequestLook = readonly [icon: RequestDrawing, text?: string, background?: string];

/**
 * What the lists, the form's screen and the details' screens know of one kind of request. All
 * records are there from the start: forms and details are fetched when they are opened, and what a
 * row says needs few imports.
 */
export type RequestKindRecord = {
  /** Null for what is filed elsewhere, or by the service. */
  form: {
    load: Load<RequestFormProps>;
    /** Short names under which callers ask for the form, besides the class name. */
    names?: readonly string[];
    /** The header ends with a button that adds something to the form. */
    hasAddButton?: boolean;
  } | null;
  /** Null for what has details elsewhere. */
  details: {
    load: Load<object>;
    /** Nothing is said about the request but what the view shows. */
    isWithoutTabs?: boolean;
    /** In the first generation a change of tab reads the request again; not of these kinds. */
    isLoadedOnce?: boolean;
    /** Under this name page views report the details; null for the few kinds that aren't reported. */
    page: (keyof typeof getScreen & keyof typeof getPath) | null;
    /** Tells the kind's variants apart in page views, such as the type of a leave. */
    getPageVariant?: (details: RequestDetails, t: Translate) => string | null | undefined;
  } | null;
  /** What a row says first; the reason or the time when this says nothing. */
  keyInfo?: (facts: RequestItemFacts) => ReactNode;
  /** What a row says next, unless the first text says it all. */
  additionalInfo?: (facts: RequestItemFacts) => string | null | undefined;
  /** The icon on the kind's cards; a common one when absent. */
  look?: RequestLook;
};
