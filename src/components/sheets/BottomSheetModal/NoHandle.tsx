import { View } from 'react-native';
import { HANDLE_HEIGHT } from './useContentHeight';

/** What can't be pulled has nothing to pull it by. */
export const NoHandle = () => <View style={{ height: HANDLE_HEIGHT }} />;
