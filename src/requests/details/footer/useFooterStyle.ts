import { StyleSheet } from 'react-native';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';

/** Style of the buttons below scrolling content, with padding for the screen's safe area. */
export function useFooterStyle() {
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { themedStyles } = useBaseThemedStyles('RequestDetailsFooter', ({ colors, dimensions }) =>
    StyleSheet.create({
      footer: {
        gap: 12,
        paddingTop: 12,
        borderTopWidth: dimensions.comp.separator.thickness,
        borderTopColor: colors.comp.separator.bg,
      },
    }),
  );
  return [paddingBottomHorizontal, themedStyles.footer];
}
