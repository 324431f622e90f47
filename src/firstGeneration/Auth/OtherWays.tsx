/*
 * Draws buttons for Microsoft, Google and the company's single sign-on, as far as useOtherWays
 * reports them. hasAccounts opens the block with the divider and the Microsoft button, and Google
 * joins it only if hasGoogle is set too. Single sign-on stands outside that block and can appear
 * alone. The buttons share one isBusy flag, so they are all disabled together while it is set.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useOtherWays } from '@/data/session/signIn/useOtherWays';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Toast } from '@/design-system/Toast/Toast';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { signInStyles } from './signInStyles';

/**
 * The mark is optional: the single sign-on button has none and shows just its text.
 */
type WayProps = {
  text: string;
  mark?: string;
  disabled: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

/**
 * One provider's button. The caller's style comes first and brings the border and the centring;
 * the row direction, the gap and the minimum height are then added on top. The button fades both
 * while pressed and while disabled.
 */
function Way({ text, mark, disabled, onPress, style }: WayProps) {
  const { theme } = useAppContext();
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={text}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [style, styles.way, (disabled || pressed) && styles.faded]}
    >
      {mark && <Picture source={mark} size={20} />}
      <CustomText text={text} style={TextStyles(theme).textMedium16Gray700} />
    </Pressable>
  );
}

/** Sign-in through other providers, without a password of this service. */
export function OtherWays({ companyName }: { companyName: string }) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  // microsoftBtn is 48% wide to leave room for Google beside it. microsoftBtnSingle sets no width,
  // so styles.single stretches it across the row. The text changes along with the style: the short
  // name beside Google, a full phrase when Microsoft stands alone.
  const { lineStyle, microsoftBtn, microsoftBtnSingle, ssoBtn } = signInStyles(theme);
  // The callback takes no details, so whatever calls it leads to the same general message.
  const ways = useOtherWays(companyName, () =>
    Toast.danger({ description: t('something_went_wrong') }),
  );

  return (
    <>
      {ways.hasAccounts && (
        <>
          <View style={styles.or}>
            <View style={lineStyle} />
            <CustomText text={t('or')} style={TextStyles(theme).textMedium14Gray500} />
            <View style={lineStyle} />
          </View>
          <View style={styles.accounts}>
            <Way
              text={t(ways.hasGoogle ? 'microsoft' : 'sign_in_with_microsoft')}
              mark={drawings.microsoftMark}
              disabled={ways.isBusy}
              onPress={ways.openMicrosoft}
              style={ways.hasGoogle ? microsoftBtn : [microsoftBtnSingle, styles.single]}
            />
            {ways.hasGoogle && (
              <Way
                text={t('google')}
                mark={drawings.googleMark}
                disabled={ways.isBusy}
                onPress={ways.openGoogle}
                style={microsoftBtn}
              />
            )}
          </View>
        </>
      )}
      {ways.hasSingleSignOn && (
        <Way
          text={t('label.sso')}
          disabled={ways.isBusy}
          onPress={ways.startSingleSignOn}
          style={ssoBtn}
        />
      )}
    </>
  );
}

/**
 * Two buttons of 48% with space-between leave 4% of the row as the gap between them, so accounts
 * needs no gap of its own.
 */
const styles = StyleSheet.create({
  or: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 24 },
  accounts: { flexDirection: 'row', justifyContent: 'space-between' },
  single: { flex: 1 },
  way: { flexDirection: 'row', gap: 8, minHeight: 44 },
  faded: { opacity: 0.6 },
});
