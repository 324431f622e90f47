import { Dimensions } from 'react-native';

/**
 * Size of the window in points at start-up. It doesn't change when the phone is turned or the
 * window resized.
 */
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('window');

/** On such screens, elements side by side need smaller texts or gaps. */
export const IS_NARROW_SCREEN = SCREEN_WIDTH < 350;
