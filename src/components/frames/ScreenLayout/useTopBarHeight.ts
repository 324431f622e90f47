import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { TOP_BAR_BOTTOM, TOP_BAR_ROW_HEIGHT } from '@/design-system/layout/topBarSizes';

/**
 * Top padding for content that scrolls under the bar. It is calculated instead of measured, so that
 * the content doesn't jump after the first layout.
 */
export function useTopBarHeight(): number {
  const { paddingTop } = useSafeAreaStyles().paddingTopAdd8Horizontal;
  return Number(paddingTop) + TOP_BAR_ROW_HEIGHT + TOP_BAR_BOTTOM;
}
