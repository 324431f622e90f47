import type { TabPageNavigation } from './TabPage';

/** On the phone, the navigator opens the tab of a swiped page as soon as the finger leaves it. */
export function useArrival(
  _navigation: TabPageNavigation,
  _page: number,
  _onArrival: () => void,
): void {}
