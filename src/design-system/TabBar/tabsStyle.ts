import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { ViewStyle } from 'react-native';

/** Style and options of navigators with tabs at the top. Only the browser needs any. */
export const tabsStyle: ViewStyle = {};

export const tabsOptions: MaterialTopTabNavigationOptions = {};
