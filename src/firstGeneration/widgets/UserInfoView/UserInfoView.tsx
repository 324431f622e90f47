/*
 * Draws a row with the avatar, the name, and a second line of job title and code. The end of the
 * row depends on `dateTime`: with it, date and time stand there below each other; without it, an
 * arrow does, unless the caller hides it. An employee that is null or not given yet still renders
 * the row, because the fields are read with optional chaining.
 */
import type { ConfigType } from 'dayjs';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { parseDate } from '@/utils/dateFormats';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import { getLocalizedFullName } from '@/utils/personNames';

type Text = string | null;

type Props = {
  employee?: {
    avatar_thumb?: Text;
    full_name_i18n?: Text;
    name_i18n?: Text;
    name?: Text;
    name_ar?: Text;
    job_title?: Text;
    job_title_i18n?: Text;
    code?: Text | number;
  } | null;
  /** The date of the request. Without it the row ends with an arrow. */
  dateTime?: ConfigType;
  /**
   * Removes only the arrow. A given `dateTime` is shown regardless.
   */
  hideRightSection?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The employee whom a first-generation request comes from. */
export function UserInfoView({ employee, dateTime, hideRightSection = false, style }: Props) {
  const text = TextStyles(useAppContext().theme);
  const { date, time } = parseDate(dateTime);
  // With `||` an empty localized title falls back to `job_title` too, not only a missing one.
  const title = employee?.job_title_i18n || employee?.job_title;
  // The second line leaves out empty parts together with their dash: title "Nurse" and code 12
  // give "Nurse - 12", without a title it is "12", and with neither it is empty. A numeric code of
  // 0 counts as empty.
  return (
    <View style={[styles.row, style]}>
      <UserAvatar url={employee?.avatar_thumb} style={styles.avatar} />
      <View style={styles.person}>
        <CustomText
          numberOfLines={1}
          text={getLocalizedFullName(employee)}
          style={text.textSemiBold14Gray700}
        />
        <CustomText
          numberOfLines={1}
          text={[title, employee?.code].filter(Boolean).join(' - ')}
          style={text.textReg14Gray600}
        />
      </View>
      {dateTime ? (
        <View style={styles.end}>
          <CustomText text={date} style={text.textRegular14Gray600} />
          <CustomText text={time} style={text.textRegular14Gray600} />
        </View>
      ) : null}
      {dateTime || hideRightSection ? null : (
        <Picture
          source={images.chevron_right}
          size={20}
          style={isLocaleIsAR() && layoutSharedStyles.flipX}
        />
      )}
    </View>
  );
}

/**
 * The middle column takes the remaining width, which pushes the date or the arrow to the end and
 * makes long names be cut after one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  person: { flex: 1 },
  end: { alignItems: 'flex-end' },
});
