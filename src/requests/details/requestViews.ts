import { type LazyView, lazyView } from '@/core/loading/lazyView';
import { findRequestKind } from '../kinds/requestKinds';
import { DetailsFallback } from './DetailsFallback';

const loadOthers = () => import('./OtherRequestDetails');

/** Fetches what stands in the details of a kind; of one that isn't known, what all requests have. */
export const getRequestDetailsInfoScreenGetter = (requestType: string | undefined) =>
  findRequestKind(requestType)?.details?.load ?? loadOthers;

type Load = ReturnType<typeof getRequestDetailsInfoScreenGetter>;

/** Each is loaded when it is first opened, and kept. */
const views = new Map<Load, LazyView<object>>();

export function getRequestView(requestType: string | undefined) {
  const load = getRequestDetailsInfoScreenGetter(requestType);
  const View = views.get(load) ?? lazyView(load, DetailsFallback);
  views.set(load, View);
  return { View, hasTabs: !findRequestKind(requestType)?.details?.isWithoutTabs };
}
