/*
 * Draws the top of a profile as a centred column: a round picture, the name, and one line that
 * joins job title and code. The employee may be undefined, so each read of it here is optional,
 * and the missing parts of the last line are filtered out before joining.
 */
import { StyleSheet, View } from 'react-native';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { normalize } from '@/design-system/text/normalize';
import { getUsualName } from '@/utils/personNames';

/** The picture, name and job of the employee whose profile is shown. */
export function ProfileHeader({ employee }: { employee: ViewedEmployee | undefined }) {
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  // Uses || and not ??, so an empty name also falls back to job_title_i18n. With title "Engineer"
  // and code "42" the line reads "Engineer - 42"; without a title it is just "42", with no stray
  // dash.
  const title = employee?.job_title?.name_i18n || employee?.job_title_i18n;
  return (
    <View style={[styles.header, { borderColor: theme.GRAY200 }]}>
      <UserAvatar
        url={employee?.avatar_thumb}
        style={[styles.picture, { borderColor: theme.GRAY300 }]}
      />
      <CustomText
        text={getUsualName(employee)}
        role="heading"
        style={[text.textMedium18Gray900, styles.centred]}
      />
      <CustomText
        text={[title, employee?.code].filter(Boolean).join(' - ')}
        style={[text.textRegular16Gray500, styles.centred]}
      />
    </View>
  );
}

/**
 * Width, height and radius all derive from this one value, since the picture is a circle only
 * while the radius is half of the side.
 */
const SIZE = normalize(80);

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: 4,
    marginBottom: 8,
    paddingTop: 8,
    paddingBottom: 16,
    borderBottomWidth: 1,
  },
  picture: {
    width: SIZE,
    height: SIZE,
    marginBottom: 8,
    borderRadius: SIZE / 2,
    borderWidth: StyleSheet.hairlineWidth,
  },
  centred: { textAlign: 'center' },
});
