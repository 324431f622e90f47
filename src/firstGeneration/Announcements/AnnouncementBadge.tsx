/*
 * Draws the small coloured label of an announcement. `AnnouncementBadge` decides between the
 * follow-up label, the priority and nothing, and `AnnouncementPriorityBadge` picks the colours of
 * a priority. Both end in `Pill`, which only draws the text and colours it is given.
 */
import { StyleSheet, View } from 'react-native';
import { AnnouncementPriority } from '@/data/announcements/announcementEnums';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';

type PillProps = { text: string; background: string; color: string };

/**
 * The given colour comes after the text preset in the style array and so replaces the grey of the
 * preset, which supplies the font.
 */
function Pill({ text, background, color }: PillProps) {
  const { textSemiBold14GrayModern800 } = TextStyles(useAppContext().theme);
  return (
    <View style={[styles.pill, { backgroundColor: background }]}>
      <CustomText text={text} style={[textSemiBold14GrayModern800, { color }]} />
    </View>
  );
}

/**
 * The level only selects the colours: orange for critical, grey for any other value, including an
 * unknown one. The text is shown as passed and isn't checked for being empty here.
 */
type PriorityProps = { priorityLevel: string; priorityText: string };

/** The priority of an announcement, as the service words it. */
export const AnnouncementPriorityBadge = ({ priorityLevel, priorityText }: PriorityProps) =>
  priorityLevel === AnnouncementPriority.Critical ? (
    <Pill text={priorityText} background={appColors.UtilityOrange50} color={appColors.OrangeBold} />
  ) : (
    <Pill
      text={priorityText}
      background={appColors.GrayModern100}
      color={appColors.GrayModern600}
    />
  );

/**
 * A follow-up hides its priority, even a critical one. The two priority strings may be empty, in
 * which case an announcement that isn't a follow-up gets no badge.
 */
type Props = { isFollowUp: boolean; priorityLevel: string; priorityLevelText: string };

/** Marks a follow-up; any other announcement shows its priority. */
export function AnnouncementBadge({ isFollowUp, priorityLevel, priorityLevelText }: Props) {
  const { t } = useTranslation();
  if (isFollowUp) {
    return (
      <Pill
        text={t('label.follow-up')}
        background={appColors.PinkLight}
        color={appColors.PinkDark}
      />
    );
  }
  // Without a text, the pill would be empty.
  if (!priorityLevel || !priorityLevelText) return null;
  return (
    <AnnouncementPriorityBadge priorityLevel={priorityLevel} priorityText={priorityLevelText} />
  );
}

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 8, paddingVertical: 5, borderRadius: 12 },
});
