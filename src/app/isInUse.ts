import { isAnythingOpen } from '@/components/sheets/useBackHandler';
import { navigationRef } from '@/core/navigation/navigationRef';
import { RouteNames } from '@/core/navigation/RouteNames';
import { queryClient } from '@/core/query/queryClient';

/** Whether somebody may be typing, choosing or waiting for an answer, which a restart would end. */
export function isInUse(): boolean {
  const state = navigationRef.getRootState();
  const screen = state?.routes[state.index]?.name;
  // Before the first screen and on the tabs, a restart loses nothing.
  const isOnScreen = screen !== undefined && screen !== RouteNames.BottomTabs;
  return isOnScreen || isAnythingOpen() || queryClient.isMutating() > 0;
}
