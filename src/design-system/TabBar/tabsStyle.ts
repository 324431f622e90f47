import type { ViewStyle } from 'react-native';

/** For navigators with tabs at the top. */
export const tabsStyle: ViewStyle = {};
