import { splitRequestType } from '@/data/requests/REQUEST_TYPES';
import type { RequestDetailsView } from './RequestDetailsView';

type Module = { default: RequestDetailsView };

/** Every kind that has a view; a request that cancels another one is shown like that one. */
const MODULES: Record<string, () => Promise<Module>> = {
  LeaveRequest: () => import('./Leave/leaveRequestDetails'),
};

const loads = new Map<string, Promise<RequestDetailsView | undefined>>();

async function load(kind: string): Promise<RequestDetailsView | undefined> {
  try {
    return (await MODULES[kind]?.())?.default;
  } catch (failure) {
    // Without a connection now, perhaps with one at the next visit.
    loads.delete(kind);
    throw failure;
  }
}

/** The same promise for every draw, as React's `use` needs it. */
export function loadRequestDetailsView(requestType: string) {
  const { kind } = splitRequestType(requestType);
  const running = loads.get(kind) ?? load(kind);
  loads.set(kind, running);
  return running;
}
