import type { AppNavigation } from './useAppNavigation';

/** Calls `act` now or, if another screen covers this one, as soon as it is in front again. */
export function whenInFront(
  navigation: Pick<AppNavigation, 'isFocused' | 'addListener'>,
  act: () => void,
): void {
  if (navigation.isFocused()) act();
  else {
    const stopWaiting = navigation.addListener('focus', () => {
      stopWaiting();
      act();
    });
  }
}
