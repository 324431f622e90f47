import { type LazyView, lazyView } from '@/core/loading/lazyView';
import type { RequestKindRecord } from '../kinds/RequestKindRecord';
import { findRequestKind, REQUEST_KINDS } from '../kinds/requestKinds';
import { DetailsFallback } from './DetailsFallback';

type RequestView = { View: LazyView<object>; hasTabs: boolean };

const OTHERS: RequestView = {
  View: lazyView(() => import('./OtherRequestDetails'), DetailsFallback),
  hasTabs: true,
};

/** The details of every kind, loaded when they are first opened. */
const VIEWS: ReadonlyMap<RequestKindRecord | undefined, RequestView> = new Map(
  Object.values(REQUEST_KINDS).flatMap((kind) => {
    if (!kind.details) return [];
    const { load, isWithoutTabs = false } = kind.details;
    return [[kind, { View: lazyView(load, DetailsFallback), hasTabs: !isWithoutTabs }] as const];
  }),
);

export const getRequestView = (requestType: string | undefined): RequestView =>
  VIEWS.get(findRequestKind(requestType)) ?? OTHERS;
