import type { RouteProp } from '@react-navigation/native';
import type { RouteParams } from './RouteParams';

/** What a screen is given; it moves on through `useAppNavigation` and its siblings. */
export type ScreenProps<Name extends keyof RouteParams> = { route: RouteProp<RouteParams, Name> };
