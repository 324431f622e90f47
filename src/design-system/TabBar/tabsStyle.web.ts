import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { ViewStyle } from 'react-native';

/**
 * A browser scrolls to what gets the focus, even in a tab that isn't seen, and what only hides its
 * overflow would stay moved.
 */
export const tabsStyle = { overflow: 'clip' } as unknown as ViewStyle;

/**
 * A pressed tab shows its page at once. While a page slides, a button leaves the finger that presses
 * it, and the browser gives the press to whatever lies around: the card opens instead of being decided.
 */
export const tabsOptions: MaterialTopTabNavigationOptions = { animationEnabled: false };
