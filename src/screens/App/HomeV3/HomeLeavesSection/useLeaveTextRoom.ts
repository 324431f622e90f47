import type { ViewStyle } from 'react-native';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';

/**
 * Room for a title of two lines in every card and placeholder, so that a leave with a long type
 * moves nothing below when it appears.
 */
export function useLeaveTextRoom(isTeamMode: boolean): ViewStyle {
  const { titleSmall, bodyMedium } = useTypographyVariantStyles().themedStyles;
  const lines = isTeamMode ? 2 : 1;
  return {
    flex: 1,
    justifyContent: 'center',
    minHeight: 2 * titleSmall.lineHeight + lines * bodyMedium.lineHeight,
  };
}
