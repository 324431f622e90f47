import { type LazyView, lazyView } from '@/core/loading/lazyView';
import { findRequestKind } from '../kinds/requestKinds';
import { DetailsFallback } from './DetailsFallback';

const loadOthers = () => import('./OtherRequestDetails');

/**
 * Returns the function that loads the details of a kind. For an unknown kind it loads the common
 * details.
 */
export const getRequestDetailsInfoScreenGetter = (requestType: string | undefined) =>
  findRequestKind(requestType)?.details?.load ?? loadOthers;

type Load = ReturnType<typeof getRequestDetailsInfoScreenGetter>;

/** Views of the kinds. Each is loaded when it is first opened, and then reused. */
const views = new Map<Load, LazyView<object>>();

export function getRequestView(requestType: string | undefined) {
  const load = getRequestDetailsInfoScreenGetter(requestType);
  const View = views.get(load) ?? lazyView(load, DetailsFallback);
  views.set(load, View);
  return { View, hasTabs: !findRequestKind(requestType)?.details?.isWithoutTabs };
}
