import { createContext, type RefObject, use } from 'react';
import type { OpenedRequest } from '@/data/requests/navigateToRequestDetailsScreen';
import type { RequestDetails, RequestDetailsParams } from '@/data/requests/RequestDetails';

/** The request whose title stands above the tabs: all facts and buttons below it are its own. */
export type OpenRequest = {
  details: RequestDetails;
  /** Names it in the cache and in every write. */
  requestParams: RequestDetailsParams;
  /** Who asks, also where a notification that led here names nobody. */
  employeeId: number;
  /** Opened from a list of a team's requests. */
  isFromTeamList: boolean;
  /** What it was opened with: a list's row knows more of some requests than their details. */
  openedWith?: OpenedRequest;
  /** When a comment with a file was last sent from its own screen. */
  commentSentAt?: number;
  /** The shown data is from an earlier visit or still loading. Decisions are disabled meanwhile. */
  isAwaited: boolean;
  /** Called by the view of a kind that loads more data than the request itself. */
  setIsViewAwaited: (isAwaited: boolean) => void;
  /** It could not be loaded at this visit, and nothing is on its way. */
  hasFailed: boolean;
  isFetching: boolean;
  /**
   * Sends what was typed into the details and still waits: an approval would leave it out. Answers
   * whether the service has taken it.
   */
  unsentChange: RefObject<(() => Promise<boolean>) | undefined>;
  /** Loads it anew. */
  refetch: () => Promise<{ error: unknown }>;
};

const Context = createContext<OpenRequest | undefined>(undefined);

export const OpenRequestProvider = Context.Provider;

export function useOpenRequest(): OpenRequest {
  const request = use(Context);
  if (!request) throw new Error('No request is open here');
  return request;
}
