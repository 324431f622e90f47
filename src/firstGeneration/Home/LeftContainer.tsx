/*
 * Draws the date pill at the start of home's header. The date comes from a shared clock hook and
 * is formatted in the language of the client. A press goes to the attendance screen inside the
 * bottom tabs, with the current user as its parameter.
 */
import { StyleSheet } from 'react-native';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { LinearGradient } from '@/design-system/images/LinearGradient';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

/** Today's date. A press opens the attendance calendar. */
export function LeftContainer() {
  const { theme } = useAppContext();
  const { locale } = useTranslation();
  const navigation = useAppNavigation();
  const user = useCurrentUser();
  // Arabic is formatted with the regional locale 'ar-sa', and every other language with English.
  // The seventh of March 2025 reads '07 Mar, 2025' in English.
  const today = useTodayDate()
    .locale(locale === 'ar' ? 'ar-sa' : 'en')
    .format('DD MMM, YYYY');
  // The target lies in a nested navigator, so the tabs are named first and the screen and its
  // params are passed inside. The style is false while not pressed, which React Native ignores.
  return (
    <Pressable
      role="button"
      testID="calendar-date-button"
      onPress={() =>
        navigation.navigate('BottomTabs', { screen: 'AttendanceScreen', params: { user } })
      }
      style={({ pressed }) => pressed && styles.pressed}
    >
      <LinearGradient colors={[appColors.WHITE, appColors.GRAY100]} style={styles.pill}>
        <Icon icon={IconEnum.Calendar} size={4} />
        <CustomText text={today} style={TextStyles(theme).textMedium14SecondaryBlack} />
      </LinearGradient>
    </Pressable>
  );
}

/**
 * The radius is half the height, which makes the ends of the pill fully round.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
});
