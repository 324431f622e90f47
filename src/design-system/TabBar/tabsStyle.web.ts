import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { ViewStyle } from 'react-native';

/**
 * A browser scrolls a focused element into view, even one in a hidden tab. With `overflow: hidden`
 * the pages would stay shifted; `clip` prevents the scrolling.
 */
export const tabsStyle = { overflow: 'clip' } as unknown as ViewStyle;

/**
 * No sliding animation when a tab is pressed. A button that moves while it is pressed doesn't get
 * the click in a browser: the card around it does, and would open.
 */
export const tabsOptions: MaterialTopTabNavigationOptions = { animationEnabled: false };
