/*
 * Lays out the top of an announcement as a row: a round sign, then the title with age and badge
 * below it, then whatever the caller passes as children. It replaces missing fields of the record
 * with neutral values before handing them on, so the components below it get no null. It holds no
 * state and handles no presses; a caller that wants the heading to be pressable wraps it.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { AnnouncementRecord } from '@/data/announcements/AnnouncementRecipient';
import { megaphoneSimple } from '@/design-system/images/glyphs/things';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { stripHtml } from '@/utils/stripHtml';
import { useAge } from '../widgets/useAge';
import { AnnouncementBadge } from './AnnouncementBadge';

type Props = {
  announcement: AnnouncementRecord;
  /** Shown at the end of the line. */
  children?: ReactNode;
};

/** The heading of an announcement in lists and details: icon, title, age and badge. */
export function AnnouncementHeading({ announcement, children }: Props) {
  const text = TextStyles(useAppContext().theme);
  // All but `created_at` have a fallback below. A missing or empty icon URL gives the megaphone,
  // and a missing title an empty text. Without a priority level or its text the badge is left out,
  // unless the announcement is a follow-up.
  const { created_at, icon_url, is_follow_up, priority_level, priority_level_i18n, title } =
    announcement;
  const age = useAge(created_at);
  return (
    <View style={styles.row}>
      <View style={styles.sign}>
        {icon_url ? (
          <Image source={{ uri: icon_url }} resizeMode="contain" style={styles.icon} />
        ) : (
          <IconCreator Icon={megaphoneSimple} size={20} color={appColors.GrayUtility700} />
        )}
      </View>
      <View style={styles.texts}>
        <CustomText text={stripHtml(title ?? '')} style={text.textSemiBold16GrayModern800} />
        <View style={styles.facts}>
          <CustomText text={age} style={text.textRegular12Gray500} />
          <AnnouncementBadge
            isFollowUp={is_follow_up ?? false}
            priorityLevel={priority_level ?? ''}
            priorityLevelText={priority_level_i18n ?? ''}
          />
        </View>
      </View>
      {children}
    </View>
  );
}

/**
 * The sign is a circle, as its radius of 18 is half of 36; change them together. `texts` takes the
 * width left between the sign and the children, so a long title wraps instead of pushing the
 * children out. `facts` moves the badge to a second line when it doesn't fit beside the age.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  sign: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: appColors.Blue50,
  },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 6 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
});
