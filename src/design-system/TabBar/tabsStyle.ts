import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { ViewStyle } from 'react-native';

/** For navigators with tabs at the top. */
export const tabsStyle: ViewStyle = {};

export const tabsOptions: MaterialTopTabNavigationOptions = {};
