import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { createMoves } from './createMoves';
import type { RouteParams } from './RouteParams';

const container = createNavigationContainerRef<ParamListBase>();

/** Navigation for code outside screens. Calls are ignored while `isReady()` is false. */
export const navigationRef = Object.assign(
  container,
  createMoves<RouteParams>((action) => {
    if (container.isReady()) container.dispatch(action);
  }),
);
