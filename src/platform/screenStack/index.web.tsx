import {
  createNavigatorFactory,
  type ParamListBase,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useInsertionEffect, useRef, useState } from 'react';
import { type FocusEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { direction } from '../direction';
import { outOfSight } from '../outOfSight';
import { useStrayPresses } from '../shared/useStrayPresses.web';

const styles = StyleSheet.create({
  screen: StyleSheet.absoluteFill,
  hidden: outOfSight,
});

const slideFrom = (name: string) =>
  ({
    animationName: name,
    animationDuration: '160ms',
    animationTimingFunction: 'cubic-bezier(0.2, 0, 0, 1)',
  }) as ViewStyle;

/**
 * A new screen slides in from the end of the line; after going back, the screen below slides in
 * from the start.
 */
const SLIDES = { opened: slideFrom('opened-screen'), uncovered: slideFrom('uncovered-screen') };

/** Short, so that a press during the slide still hits its target. */
const DISTANCE = direction.isRTL ? -24 : 24;

function useKeyframes() {
  useInsertionEffect(() => {
    const sheet = document.createElement('style');
    sheet.textContent = `@media (prefers-reduced-motion: no-preference) {
      @keyframes opened-screen { from { transform: translateX(${DISTANCE}px) } }
      @keyframes uncovered-screen { from { transform: translateX(${-DISTANCE}px) } }
    }`;
    document.head.append(sheet);
    return () => sheet.remove();
  }, []);
}

type StackedScreenProps = { isShown: boolean; slide?: ViewStyle; children: ReactNode };

/** After going back, the focus returns to the control that opened the other screen. */
function StackedScreen({ isShown, slide, children }: StackedScreenProps) {
  const pressed = useRef<HTMLElement>(null);
  useEffect(() => {
    const isFocusFree = document.activeElement === document.body;
    if (isShown && isFocusFree) pressed.current?.focus({ preventScroll: true });
  }, [isShown]);
  const remember = ({ target }: FocusEvent) => {
    const element = target as unknown as HTMLElement;
    // Only a keyboard user needs the focus back, and a focused field would open the phone's
    // keyboard.
    pressed.current = element.matches(':focus-visible:not(input, textarea)') ? element : null;
  };
  return (
    <View onFocus={remember} style={[styles.screen, isShown ? slide : styles.hidden]}>
      {children}
    </View>
  );
}

/** Screens below the top one stay mounted, but hidden. The first screen appears without a slide. */
function ScreenStack(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  const { index: shown } = state;
  const [last, setLast] = useState<{ shown: number; slide?: ViewStyle }>({ shown });
  if (last.shown !== shown) {
    setLast({ shown, slide: shown > last.shown ? SLIDES.opened : SLIDES.uncovered });
  }
  useKeyframes();
  // A phone's stack also ignores presses while its screens move.
  useStrayPresses({ key: state.routes[shown]?.key, index: shown });
  return render(
    state.routes.map(({ key }, index) => (
      <StackedScreen key={key} isShown={index === shown} slide={last.slide}>
        {descriptors[key]?.render()}
      </StackedScreen>
    )),
  );
}

/**
 * A browser has no native stack, and the library's replacement includes headers that no screen
 * uses: they would be a tenth of the first script.
 */
export const createScreenStack = createNavigatorFactory(
  ScreenStack,
) as unknown as typeof createNativeStackNavigator<ParamListBase>;
