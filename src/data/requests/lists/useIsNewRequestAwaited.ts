import { createPersonalStore } from '@/core/session/createPersonalStore';

const useFiledAtStore = createPersonalStore(() => ({ filedAt: 0 }));

export const noteNewRequest = () => useFiledAtStore.setState({ filedAt: Date.now() });

/** When the viewer last filed a request, in ms since 1970. */
export const useFiledAt = () => useFiledAtStore(({ filedAt }) => filedAt);

/**
 * Whether the viewer has filed a request since their own list was loaded. New requests appear at
 * its top.
 */
export const useIsNewRequestAwaited = (list: { dataUpdatedAt: number; error: unknown }) =>
  useFiledAtStore(({ filedAt }) => filedAt > list.dataUpdatedAt) && !list.error;
