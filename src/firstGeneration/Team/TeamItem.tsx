/*
 * Draws one row with picture, name, code and job title, and optionally a chip that marks the
 * signed-in person. The whole row is a single button, which passes the complete employee to the
 * profile screen. The row keeps no state: everything it shows comes from its props, the theme and
 * the language.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import { startRightToLeft } from '@/utils/keepLeftToRight';
import { getUsualName } from '@/utils/personNames';

/**
 * `isCurrentUser` only adds the chip; the row opens the profile either way.
 */
type Props = { item: ViewedEmployee; isCurrentUser?: boolean };

/** An employee of the team. A press opens the profile. */
export function TeamItem({ item, isCurrentUser = false }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const navigation = useAppNavigation();
  const text = TextStyles(theme);
  // `||` rather than `??` lets an empty translated title fall back to the name of the job title as
  // well.
  const title = item.job_title_i18n || item.job_title?.name_i18n;
  // Missing parts are filtered out before joining, so the dash appears only between two values:
  // "E7" and "Driver" give "E7 - Driver", while "E7" alone stays "E7". In Arabic the chevron is
  // mirrored to point in the reading direction.
  return (
    <Pressable
      role="button"
      onPress={() => navigation.navigate('ProfileScreen', { userData: item })}
      style={styles.row}
    >
      <UserAvatar url={item.avatar_thumb} style={styles.picture} />
      <View style={styles.person}>
        <CustomText
          text={getUsualName(item)}
          numberOfLines={1}
          style={text.textSemiBold14Gray700}
        />
        <CustomText
          text={startRightToLeft([item.code, title].filter(Boolean).join(' - '))}
          numberOfLines={1}
          style={text.textReg14Gray600}
        />
      </View>
      {isCurrentUser && (
        <CustomText
          text={t('you')}
          style={[text.textMedium12Primary700, styles.chip, { backgroundColor: theme.PRIMARY50 }]}
        />
      )}
      <Picture
        source={images.chevron_right}
        size={20}
        style={isLocaleIsAR() && layoutSharedStyles.flipX}
      />
    </Pressable>
  );
}

/**
 * `flex: 1` lets the names take the free width, which keeps the chip and the chevron at the end of
 * the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64 },
  picture: { width: 40, height: 40, borderRadius: 20 },
  person: { flex: 1, gap: 2 },
  chip: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 16, overflow: 'hidden' },
});
