import { createPersonalStore } from '@/core/session/createPersonalStore';

const useFiledAtStore = createPersonalStore(() => ({ filedAt: 0 }));

export const noteNewRequest = () => useFiledAtStore.setState({ filedAt: Date.now() });

/** Whether a list of one's own requests is older than the newest of them, which goes to its top. */
export const useIsNewRequestAwaited = (list: { dataUpdatedAt: number; error: unknown }) =>
  useFiledAtStore(({ filedAt }) => filedAt > list.dataUpdatedAt) && !list.error;
