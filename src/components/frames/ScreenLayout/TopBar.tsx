import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { TOP_BAR_BOTTOM, TOP_BAR_ROW_HEIGHT } from '@/design-system/layout/topBarSizes';
import {
  type BackgroundVariant,
  useThemedBackgroundStyles,
} from '@/design-system/layout/useThemedBackgroundStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { motion } from '@/platform/motion';
import { TopBarButton } from './TopBarButton';

export type TopBarProps = ViewProps & {
  label?: string;
  /** Drawn instead of the label. */
  labelElement?: ReactNode;
  /** With `null` or "transparent", the content below the bar shows through. */
  backgroundVariant?: BackgroundVariant | 'transparent' | null;
  /** For a bar that isn't at the top edge of the screen and needs no room for the status bar. */
  disableSafeAreaStyle?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  hideBackButton?: boolean;
  /** Replaces the navigator's "back", for a view that covers a screen without being a route. */
  onBack?: () => void;
  /** Lets `containerStyle` be animated. */
  isAnimatedContainer?: boolean;
  /** Rendered behind the bar's row. */
  contentSiblingElement?: ReactNode;
};

const styles = StyleSheet.create({
  bar: { paddingBottom: TOP_BAR_BOTTOM, zIndex: 999 },
  sides: { paddingHorizontal: layoutPadding },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: TOP_BAR_ROW_HEIGHT,
    zIndex: 99,
  },
  // Aligns the arrow, not the button's invisible frame, with the edge of the content.
  back: { borderColor: 'transparent', marginHorizontal: -12 },
});

function BackButton({ onBack }: Pick<TopBarProps, 'onBack'>) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  if (!onBack && !navigation.canGoBack()) return null;
  return (
    <TopBarButton
      variant="tertiary"
      icon={IconEnum.ArrowLeft}
      flipIconLeadingForRTL
      accessibilityLabel={t('back')}
      onPress={onBack ?? (() => navigation.goBack())}
      style={styles.back}
    />
  );
}

/** The top bar of second-generation screens: back button, title, and the screen's buttons. */
export function TopBar({
  label,
  labelElement,
  backgroundVariant,
  disableSafeAreaStyle = false,
  containerStyle,
  hideBackButton = false,
  onBack,
  isAnimatedContainer = false,
  contentSiblingElement,
  style,
  children,
  ...others
}: TopBarProps) {
  const { paddingTopAdd8Horizontal } = useSafeAreaStyles();
  const { themedStyles } = useThemedBackgroundStyles();
  const isClear = backgroundVariant === null || backgroundVariant === 'transparent';
  const Container = isAnimatedContainer ? motion.View : View;
  return (
    <Container
      {...others}
      style={[
        disableSafeAreaStyle ? styles.sides : paddingTopAdd8Horizontal,
        styles.bar,
        isClear ? null : themedStyles[backgroundVariant || 'primaryBG'],
        containerStyle,
      ]}
    >
      {contentSiblingElement}
      <View style={[styles.row, style]}>
        {hideBackButton ? null : <BackButton onBack={onBack} />}
        {labelElement ?? (
          <View style={layoutSharedStyles.flex}>
            {label ? (
              <Typography variant="titleMedium" numberOfLines={1} aria-level={1}>
                {label}
              </Typography>
            ) : null}
          </View>
        )}
        {children ? (
          <View style={[layoutSharedStyles.row, layoutSharedStyles.gap8]}>{children}</View>
        ) : null}
      </View>
    </Container>
  );
}
