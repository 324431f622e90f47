import { createPersonalStore } from '@/core/session/createPersonalStore';

/** When the viewer last filed a request for themselves and for a team member, in ms since 1970. */
const useFiledAtStore = createPersonalStore(() => ({ own: 0, team: 0 }));

export const noteNewRequest = (isTeam = false) =>
  useFiledAtStore.setState({ [isTeam ? 'team' : 'own']: Date.now() });

export const useFiledAt = (isTeam: boolean) =>
  useFiledAtStore(({ own, team }) => (isTeam ? team : own));

/**
 * Whether the viewer has filed a request since their own list was loaded. New requests appear at
 * its top.
 */
export const useIsNewRequestAwaited = (list: { dataUpdatedAt: number; error: unknown }) =>
  useFiledAt(false) > list.dataUpdatedAt && !list.error;
