import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { createMoves } from './createMoves';
import type { RouteParams } from './RouteParams';

const container = createNavigationContainerRef<ParamListBase>();

/** For code outside screens. A move asked for while `isReady()` is false is dropped. */
export const navigationRef = Object.assign(
  container,
  createMoves<RouteParams>((action) => {
    if (container.isReady()) container.dispatch(action);
  }),
);
