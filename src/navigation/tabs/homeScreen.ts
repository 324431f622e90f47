/*
 * Puts the home screen's module behind a dynamic import, through `lazyScreen`.
 */
import { lazyScreen } from '../stacks/lazyScreen';

export const homeScreen = lazyScreen(() => import('@/screens/App/HomeV3/HomeScreenV3'));
