import { View } from 'react-native';
import { HANDLE_HEIGHT } from './useContentHeight';

/** Replaces the handle of a sheet that can't be pulled down, with the same height. */
export const NoHandle = () => <View style={{ height: HANDLE_HEIGHT }} />;
