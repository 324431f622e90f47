import type { CSSTransitionProperties } from 'react-native-reanimated';

/** For animated views: these properties pass smoothly to each new value. */
export const easeTransition = (duration: number, ...properties: string[]) =>
  ({
    transitionProperty: properties,
    transitionDuration: duration,
    transitionTimingFunction: 'ease',
  }) as CSSTransitionProperties;
