import { isAnythingOpen } from '@/components/sheets/useBackHandler';
import { navigationRef } from '@/core/navigation/navigationRef';
import { queryClient } from '@/core/query/queryClient';

/**
 * Whether somebody may be typing, choosing or waiting for an answer, which a restart would end. Only
 * the tabs have nothing to lose.
 */
export function isInUse(): boolean {
  const state = navigationRef.getRootState();
  const screen = state?.routes[state.index]?.name;
  const isOnTabs = !screen || screen === 'BottomTabs' || screen === 'BottomTabsV2';
  return !isOnTabs || isAnythingOpen() || queryClient.isMutating() > 0;
}
