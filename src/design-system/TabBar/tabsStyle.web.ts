import type { ViewStyle } from 'react-native';

/**
 * A browser scrolls to what gets the focus, even in a tab that isn't seen, and what only hides its
 * overflow would stay moved.
 */
export const tabsStyle = { overflow: 'clip' } as unknown as ViewStyle;
