/*
 * Lays out a header bar from layers that are positioned independently: a title centred over the
 * whole bar, and a side pinned to each end. The title therefore stays in the middle however wide
 * the sides are. It comes first in the tree, so that the sides lie above it and receive their
 * presses. Both sides delegate the button to `HeaderAction` and are empty without an icon.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { drawings } from '@/design-system/images/drawings';
import { layoutPresets } from '@/design-system/layout/layoutPresets';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';
import { HeaderAction } from './HeaderAction';

type Props = {
  title?: string;
  /**
   * Replaces the default style of the title as a whole, including the maximum width that keeps a
   * long title away from the icons. A caller that sets it takes over that limit too.
   */
  titleStyle?: StyleProp<TextStyle>;
  /** Shows the back arrow when there is no `leftIcon`. */
  canGoBack?: boolean;
  /**
   * Takes precedence over the back arrow and, unlike the arrow, isn't turned in right-to-left
   * layouts. A press still goes back unless `onBack` is given.
   */
  leftIcon?: string;
  /**
   * Defaults to `leftTintColor`, so one prop can colour both icon and text. Because of that
   * default, `leftTintColor` has to be destructured before this one.
   */
  leftIconColor?: string;
  leftIconSize?: number;
  /**
   * Accessibility label of the button at the start, where there is no `leftTitle`; "Back" by
   * default.
   */
  leftIconLabel?: string;
  /**
   * Appears only beside an icon, so it needs `leftIcon` or `canGoBack`. It also becomes the
   * accessibility label of the button, ahead of `leftIconLabel`.
   */
  leftTitle?: string;
  /**
   * Replaces the default text style, but the margin and `leftTintColor` come later in the style
   * array and win over a colour set here.
   */
  leftTitleStyle?: StyleProp<TextStyle>;
  leftTintColor?: string;
  /**
   * Runs instead of `navigation.goBack`, for the standard arrow as well as for a `leftIcon`.
   */
  onBack?: () => void;
  /**
   * Without it the end of the bar stays empty, even if `rightTitle` is set.
   */
  rightIcon?: string;
  rightIconSize?: number;
  rightTitle?: string;
  rightTitleStyle?: StyleProp<TextStyle>;
  /**
   * Colours both the icon and the text; this end has no separate colour for the icon.
   */
  rightTintColor?: string;
  onPressRightIcon?: () => void;
  rightIconDisable?: boolean;
  /** Accessibility label of the button at the end, where there is no `rightTitle`. */
  rightIconLabel?: string;
  underLine?: boolean;
  backgroundColor?: string;
  /**
   * The background is painted by the view outside the safe area, so it also fills the insets of
   * these edges.
   */
  safeAreaEdges?: readonly Edge[];
  containerStyle?: StyleProp<ViewStyle>;
};

/** A title with an icon at either end, for screens that `ScreenLayout` doesn't frame. */
export function CustomHeader({
  title,
  titleStyle,
  canGoBack,
  leftIcon,
  leftIconSize = 18,
  leftIconLabel,
  leftTitle,
  leftTitleStyle,
  leftTintColor = appColors.BLACKISH,
  leftIconColor = leftTintColor,
  onBack,
  rightIcon,
  rightIconSize = 18,
  rightTitle,
  rightTitleStyle,
  rightTintColor = appColors.BLACKISH,
  onPressRightIcon,
  rightIconDisable,
  rightIconLabel,
  underLine = true,
  backgroundColor = appColors.WHITE,
  safeAreaEdges = ['top', 'right', 'left'],
  containerStyle,
}: Props) {
  const { theme } = useAppContext();
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const textStyles = TextStyles(theme);

  return (
    <View style={{ backgroundColor }}>
      <SafeAreaView
        edges={safeAreaEdges}
        style={[layoutPresets.alignSpaceBlock, layoutPresets.spaceHorizonatl2]}
      >
        <View style={[styles.bar, containerStyle]}>
          {title ? (
            <View style={styles.title}>
              <CustomText
                text={title}
                role="heading"
                numberOfLines={1}
                style={
                  titleStyle ?? [
                    textStyles.textBold18Blackish,
                    leftIcon || canGoBack || rightIcon ? styles.titleBetween : styles.titleText,
                  ]
                }
              />
            </View>
          ) : null}
          <View style={[styles.side, styles.start]}>
            {leftIcon || canGoBack ? (
              <HeaderAction
                icon={leftIcon ?? drawings.arrowLeft}
                isTurned={!leftIcon && direction.isRTL}
                iconColor={leftIconColor}
                iconSize={leftIconSize}
                label={leftTitle || leftIconLabel || t('back')}
                onPress={onBack ?? navigation.goBack}
              >
                {leftTitle ? (
                  <CustomText
                    text={leftTitle}
                    style={[
                      leftTitleStyle ?? textStyles.textMedium18Gray900,
                      styles.leftTitle,
                      { color: leftTintColor },
                    ]}
                  />
                ) : null}
              </HeaderAction>
            ) : null}
          </View>
          <View style={[styles.side, styles.end]}>
            {rightIcon ? (
              <HeaderAction
                icon={rightIcon}
                iconColor={rightTintColor}
                iconSize={rightIconSize}
                isIconLast
                isDisabled={rightIconDisable}
                label={rightTitle || rightIconLabel}
                onPress={onPressRightIcon}
              >
                {rightTitle ? (
                  <CustomText
                    text={rightTitle}
                    style={[
                      rightTitleStyle ?? textStyles.textMedium18Gray900,
                      styles.rightTitle,
                      { color: rightTintColor },
                    ]}
                  />
                ) : null}
              </HeaderAction>
            ) : null}
          </View>
        </View>
      </SafeAreaView>
      {underLine ? <View style={styles.underLine} /> : null}
    </View>
  );
}

/**
 * The sides use `start` and `end`, not left and right, so they swap in right-to-left layouts. In a
 * bar 360 wide, the 76% of `titleBetween` leaves about 43 on each side of the title; an icon of
 * the default size 18 with the padding of 10 around it in `HeaderAction` takes 38.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row', height: 50 },
  title: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  titleText: { maxWidth: '90%' },
  // Leaves room for an icon at either end.
  titleBetween: { maxWidth: '76%' },
  side: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row', alignItems: 'center' },
  start: { start: 0 },
  end: { end: 0, justifyContent: 'flex-end' },
  leftTitle: { marginStart: 2 },
  rightTitle: { marginEnd: 6 },
  underLine: { height: 1, width: '100%', backgroundColor: appColors.GRAY200 },
});
