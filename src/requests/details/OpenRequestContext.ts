import { createContext, type RefObject, use, useEffect, useEffectEvent, useState } from 'react';
import type { OpenedRequest } from '@/data/requests/navigateToRequestDetailsScreen';
import type { RequestDetails, RequestDetailsParams } from '@/data/requests/RequestDetails';
import type { Standing } from '../workflow/useChangeCheck';

/** What the view of a kind says about the data that it loads besides the request itself. */
export type ViewState = 'complete' | 'awaited' | 'incomplete';

/** The request that the screen shows. All facts and buttons on the screen have to use it. */
export type OpenRequest = {
  details: RequestDetails;
  /** Identifies the request in the cache and in every write. */
  requestParams: RequestDetailsParams;
  /**
   * The employee whom the request is about, even if the notification that opened it doesn't contain
   * them.
   */
  employeeId: number;
  /** Opened from a list of a team's requests. */
  isFromTeamList: boolean;
  /**
   * The record with which it was opened: rows of lists contain facts about some requests that the
   * details lack.
   */
  openedWith?: OpenedRequest;
  /** When a comment with a file was last sent from its own screen. */
  commentSentAt?: number;
  /** The shown data is from an earlier visit or still loading. Decisions are disabled meanwhile. */
  isAwaited: boolean;
  /** The view could not load an amount, so the request can't be approved. */
  isIncomplete: boolean;
  setViewState: (state: ViewState) => void;
  /** Identifies the visit to the screen. */
  visit: string;
  /**
   * Loading has failed since the screen was opened or came to the front, and no new attempt is
   * running.
   */
  hasFailed: boolean;
  isFetching: boolean;
  /**
   * Sends a value that was typed into the details and hasn't been sent yet. It has to be called
   * before an approval, which would leave the value out. Returns whether the service has accepted
   * the value.
   */
  unsentChange: RefObject<(() => Promise<boolean>) | undefined>;
  /** Loads the request again. */
  refetch: () => Promise<{ error: unknown }>;
  /**
   * Compares the newest data with what stood on the screen at the beginning of the visit. Loads them
   * again unless that was done recently. `isApproval`: fails if an amount can't be loaded.
   */
  getStanding: (isApproval: boolean) => Promise<Standing>;
  /** Set by a view with amounts of its own. */
  haveAmountsChanged: RefObject<(() => Promise<boolean>) | undefined>;
  /** To be called after this person has decided, or changed a value such as the hourly rate. */
  acceptOwn: () => void;
  /** How many times the person has been told that the request was changed. */
  saidChanges: number;
  countSaidChange: () => void;
  /** Tells the person about a change that a return to the screen has found. */
  sayChange: () => void;
};

const Context = createContext<OpenRequest | undefined>(undefined);

export const OpenRequestProvider = Context.Provider;

export function useOpenRequest(): OpenRequest {
  const request = use(Context);
  if (!request) throw new Error('No request is open here');
  return request;
}

/**
 * Calls `react` when the person has been told that the request was changed, so that nothing covers
 * the new values.
 */
export function useSaidChanges(react: () => void): void {
  const { saidChanges } = useOpenRequest();
  const [before] = useState(saidChanges);
  const show = useEffectEvent(react);
  useEffect(() => {
    if (saidChanges !== before) show();
  }, [saidChanges, before]);
}
