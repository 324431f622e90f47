import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { TOP_BAR_BOTTOM, TOP_BAR_ROW_HEIGHT } from '@/design-system/layout/topBarSizes';

/** For content that scrolls below the bar: known before anything is laid out, so nothing jumps. */
export function useTopBarHeight(): number {
  const { paddingTop } = useSafeAreaStyles().paddingTopAdd8Horizontal;
  return Number(paddingTop) + TOP_BAR_ROW_HEIGHT + TOP_BAR_BOTTOM;
}
