import type { ComponentType, ReactNode } from 'react';
import type { getPath } from '@/core/telemetry/getPath';
import type { getScreen } from '@/core/telemetry/getScreen';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { RequestDrawing } from '@/data/requests/RequestDrawing';
import type { Translate } from '@/i18n/i18n';
import type { RequestFormProps } from '../form/RequestFormSettings';
import type { RequestItemFacts } from '../lists/RequestsListItem/RequestItemFacts';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

/** Drawing, text colour and background colour; by default, the colours of the theme. */
export type RequestLook = readonly [icon: RequestDrawing, text?: string, background?: string];

/**
 * What the lists, the form's screen and the details' screens know of one kind of request. All
 * records are there from the start: forms and details are fetched when they are opened, and what a
 * row says needs few imports.
 */
export type RequestKindRecord = {
  /** Null for kinds that are filed elsewhere, or by the service. */
  form: {
    load: Load<RequestFormProps>;
    /** Other names for the form than the kind's class name and that of the `choice` in its facts. */
    names?: readonly string[];
    /** The header ends with a button that adds something to the form. */
    hasAddButton?: boolean;
  } | null;
  /** Null for kinds whose details are elsewhere. */
  details: {
    load: Load<object>;
    /** The screen shows only this view, without the tabs that other requests have. */
    isWithoutTabs?: boolean;
    /** In the first generation, a change of tab reloads the request, but not for these kinds. */
    isLoadedOnce?: boolean;
    /**
     * Under this name page views report the details; null for the few kinds that aren't reported.
     */
    page: (keyof typeof getScreen & keyof typeof getPath) | null;
    /** Tells the kind's variants apart in page views, such as the type of a leave. */
    getPageVariant?: (details: RequestDetails, t: Translate) => string | null | undefined;
  } | null;
  /** The first text of a row; if it is empty, the reason or the time is shown. */
  keyInfo?: (facts: RequestItemFacts) => ReactNode;
  /** The second text of a row, if there is more to say. */
  additionalInfo?: (facts: RequestItemFacts) => string | null | undefined;
  /** The icon on the kind's cards; a common one when absent. */
  look?: RequestLook;
};
