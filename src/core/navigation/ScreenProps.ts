import type { RouteProp } from '@react-navigation/native';
import type { RouteParams } from './RouteParams';

/** The props of a screen. To open other screens, it uses `useAppNavigation` and similar hooks. */
export type ScreenProps<Name extends keyof RouteParams> = { route: RouteProp<RouteParams, Name> };
