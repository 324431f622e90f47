import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { DOUBLE_PRESS } from '@/utils/doublePress';
import type { StepViewType } from './contract';

export const StepView: StepViewType = ({ step, ...others }) => {
  const last = useRef({ step, wentOnAt: 0 });
  useLayoutEffect(() => {
    const wentOnAt = step > last.current.step ? Date.now() : 0;
    last.current = { step, wentOnAt };
  }, [step]);
  return (
    <View
      {...others}
      onStartShouldSetResponderCapture={() => Date.now() - last.current.wentOnAt < DOUBLE_PRESS}
    />
  );
};
