import { Dimensions } from 'react-native';

/** The window in layout points, read once: later rotation or resizing changes no size made from it. */
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('window');

/** What stands side by side elsewhere needs smaller texts or gaps there. */
export const IS_NARROW_SCREEN = SCREEN_WIDTH < 350;
