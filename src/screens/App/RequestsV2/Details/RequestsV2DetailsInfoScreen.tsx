import { type LazyView, lazyView } from '@/core/loading/lazyView';
import { splitRequestType } from '@/data/requests/REQUEST_TYPES';
import { DetailsFallback } from './DetailsFallback';
import { useOpenRequest } from './OpenRequestContext';

const lazy = (load: Parameters<typeof lazyView<object>>[0]) => lazyView(load, DetailsFallback);

/** Every kind with facts of its own; a request that cancels another one is shown like that one. */
const VIEWS: Partial<Record<string, LazyView<object>>> = {
  LeaveRequest: lazy(() => import('./Leave/LeaveRequestDetails')),
};

/** What all requests have in common. */
const CommonView = lazy(() => import('./Common/CommonRequestDetails'));

/** The details tab: each kind fills its own. */
export function RequestsV2DetailsInfoScreen() {
  const { details } = useOpenRequest();
  const { kind } = splitRequestType(details.request_type ?? '');
  const View = VIEWS[kind] ?? CommonView;
  return <View />;
}
