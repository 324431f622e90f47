import { StyleSheet } from 'react-native';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';

/** Buttons below scrolling content, clear of the screen's edges. */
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
