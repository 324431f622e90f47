import { createContext, type RefObject, use } from 'react';
import type { OpenedRequest } from '@/data/requests/navigateToRequestDetailsScreen';
import type { RequestDetails, RequestDetailsParams } from '@/data/requests/RequestDetails';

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
  /** Called by the view of a kind that loads more data than the request itself. */
  setIsViewAwaited: (isAwaited: boolean) => void;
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
  /** Whether the request is still as it is shown. Loads it again unless that was done recently. */
  isCurrent: () => Promise<boolean>;
};

const Context = createContext<OpenRequest | undefined>(undefined);

export const OpenRequestProvider = Context.Provider;

export function useOpenRequest(): OpenRequest {
  const request = use(Context);
  if (!request) throw new Error('No request is open here');
  return request;
}
