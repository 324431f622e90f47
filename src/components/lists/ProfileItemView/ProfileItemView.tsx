/*
 * Draws one row of a menu: an optional icon, a line with title, marker and value, an optional body
 * line, then a chevron and a switch. The row keeps no state. A press on it and a change of its
 * switch both end in `onPress`, and the caller passes the new `toggleValue` or `value` back in.
 * `ProfileItemViewCustom` draws the same row with two of the props fixed.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Switch } from '@/design-system/Switch/Switch';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { textAlign } from '@/platform/direction/textAlign';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';

/**
 * Shared by both components. In `ProfileItemViewCustom`, `hideChevron` and `noEmptyValue` come
 * after the spread, so values passed for them there have no effect.
 */
type Props = {
  title?: string;
  /** A line of detail under the title. */
  body?: string;
  /** Shown at the end of the title's line. */
  value?: string | number | null;
  /** Shows "-" when `value` is empty. */
  noEmptyValue?: boolean;
  /** A picture for `IconCreator`. */
  Icon?: string;
  /** Colours the icon, the title and the value. */
  tintColor?: string;
  /**
   * On by default. The line lies outside the view that gets `containerStyle`, so padding given
   * there doesn't shorten it.
   */
  underLine?: boolean;
  /**
   * The chevron doesn't depend on `onPress` or `toggleSwitch`: a row that can't be pressed still
   * shows it unless this is set.
   */
  hideChevron?: boolean;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
  /**
   * Adds a switch at the end of the row and takes the button role from the row, because the switch
   * is then the control, with the title as its label.
   */
  toggleSwitch?: boolean;
  /**
   * Comes from the caller alone, so `onPress` has to lead to a new value here.
   */
  toggleValue?: boolean;
  /**
   * Puts the marker right after the title, which then gives up its `flex` style so that it doesn't
   * push the marker away.
   */
  isNewItem?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A row of a menu or of settings. */
export function ProfileItemView({
  title,
  body,
  value,
  noEmptyValue = false,
  Icon,
  tintColor,
  underLine = true,
  hideChevron = false,
  onPress,
  toggleSwitch = false,
  toggleValue = false,
  isNewItem = false,
  containerStyle,
}: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  // Stands after the text presets in the style arrays, so it overrides their colour; null leaves
  // them as they are.
  const tint = tintColor ? { color: tintColor } : null;
  // With `noEmptyValue`, null, undefined, 0 and '' all become "-". Without it, null and undefined
  // draw no value at all, while 0 is drawn as "0".
  const shownValue = noEmptyValue ? value || '-' : value;
  // Capitalising would show "sam@mail" as "Sam@mail", so a value with an "@" keeps its case. A
  // missing value becomes the text "undefined" here, which has no "@" and isn't drawn.
  const isEmail = String(shownValue).includes('@');
  return (
    <Pressable
      role={onPress && !toggleSwitch ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <View style={[styles.row, containerStyle]}>
        {Icon ? <IconCreator Icon={Icon} size={20} color={tintColor ?? theme.GRAY400} /> : null}
        <View style={styles.texts}>
          <View style={styles.line}>
            <CustomText
              text={title}
              style={[text.textMedium16DarkGray, tint, !isNewItem && layoutSharedStyles.flex]}
            />
            {isNewItem ? (
              <CustomText text={t('label.new')} style={[text.textMedium14, styles.marker]} />
            ) : null}
            {shownValue === undefined || shownValue === null ? null : (
              <CustomText
                text={String(shownValue)}
                style={[
                  text.textMedium16Blackish,
                  tint,
                  styles.value,
                  !isEmail && styles.capitalised,
                ]}
              />
            )}
          </View>
          {body ? (
            <CustomText
              text={body}
              numberOfLines={1}
              style={[text.textReg12Gray600, styles.capitalised]}
            />
          ) : null}
        </View>
        {hideChevron ? null : (
          <IconCreator
            Icon={drawings.chevronRight}
            size={15}
            color={theme.GRAY500}
            style={isLocaleIsAR() && layoutSharedStyles.flipX}
          />
        )}
        {toggleSwitch ? (
          <Switch checked={toggleValue} onChange={onPress} accessibilityLabel={title} />
        ) : null}
      </View>
      {underLine ? <View style={[styles.divider, { backgroundColor: theme.GRAY200 }]} /> : null}
    </Pressable>
  );
}

/** The same row for a fact that can't be pressed. */
export const ProfileItemViewCustom = (props: Props) => (
  <ProfileItemView {...props} hideChevron noEmptyValue />
);

/**
 * `texts` takes the width that the icon, chevron and switch leave. In `line`, the automatic start
 * margin of `value` moves it to the far end, also when the title doesn't grow.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.75 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: {
    flexShrink: 1,
    // Lets a long text without spaces, such as an e-mail address, break instead of overflowing.
    minWidth: 0,
    marginStart: 'auto',
    textAlign: textAlign.end,
  },
  capitalised: { textTransform: 'capitalize' },
  marker: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
    color: appColors.PinkDark,
    backgroundColor: appColors.PinkLight,
  },
  divider: { height: 1 },
});
