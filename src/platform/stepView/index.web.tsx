import { View } from 'react-native';
import { useStrayPresses } from '../shared/useStrayPresses.web';
import type { StepViewType } from './contract';

export const StepView: StepViewType = ({ step, ...others }) => {
  useStrayPresses({ key: step, index: step });
  return <View {...others} />;
};
