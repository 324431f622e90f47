/*
 * Adds a mark to the heading of an announcement that is a loader, a "read" label or a button,
 * depending on the request and on `is_read`. A press on the button sends the request, the loader
 * stands in while it runs, and after that `is_read` decides between label and button. The button
 * reports its width when it is laid out, and the other two use that width as their minimum.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/messages/Loader/Loader';
import { toastFailure } from '@/components/messages/toastFailure';
import type { AnnouncementRecord } from '@/data/announcements/AnnouncementRecipient';
import { useMarkAnnouncementRead } from '@/data/announcements/announcementMutations';
import { checks } from '@/design-system/images/glyphs/arrows';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { AnnouncementHeading } from '../AnnouncementHeading';

type Props = { announcementDetails: AnnouncementRecord; announcementRecipientId: number };

/** The heading of an announcement, with a mark that says whether it has been read. */
export function AnnouncementDetailsHeader({ announcementDetails, announcementRecipientId }: Props) {
  return (
    <AnnouncementHeading announcement={announcementDetails}>
      <ReadMark
        announcementDetails={announcementDetails}
        announcementRecipientId={announcementRecipientId}
      />
    </AnnouncementHeading>
  );
}

/**
 * All hooks are called before the first return, since React needs the same hooks in the same order
 * in each of the three states.
 */
function ReadMark({ announcementDetails, announcementRecipientId }: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const { id: announcementId, is_read } = announcementDetails;
  const { mutate, isBusy } = useMarkAnnouncementRead({ announcementId, announcementRecipientId });
  // What replaces the button is as wide. Otherwise the title could need fewer lines, and everything
  // below would move.
  const [minWidth, setMinWidth] = useState(0);
  // Comes before the check of `is_read`, so the loader stays until the request is over, even if
  // the record has already changed to read. With a button that was 110 wide, the box around the 24
  // wide loader is at least 110 wide too.
  if (isBusy) {
    return (
      <View style={[styles.mark, { minWidth }]}>
        <Loader size={24} />
      </View>
    );
  }
  // An announcement that was read from the start never showed the button, so `minWidth` is still 0
  // and the label is as wide as its content.
  if (is_read) {
    return (
      <View style={[styles.mark, { minWidth }]}>
        <IconCreator Icon={checks} size={16} color={appColors.GrayUtility700} />
        <CustomText text={t('title.read')} style={text.textMedium12GrayUtility700} />
      </View>
    );
  }
  // The hook already has both ids, so `mutate` gets no variables, only the handler that shows a
  // failure.
  return (
    <Pressable
      role="button"
      hitSlop={12}
      onLayout={({ nativeEvent }) => setMinWidth(nativeEvent.layout.width)}
      onPress={() => void mutate(undefined, { onError: toastFailure })}
      style={({ pressed }) => [styles.mark, pressed && styles.pressed]}
    >
      <IconCreator Icon={checks} size={16} color={appColors.PRIMARY600} />
      <CustomText text={t('action.mark_as_read')} style={text.textMedium12Primary600} />
    </Pressable>
  );
}

/**
 * `flex-end` matters when the content is narrower than `minWidth`: the loader or label then sits
 * at the end of the box.
 */
const styles = StyleSheet.create({
  mark: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    alignSelf: 'flex-start',
    gap: 4,
  },
  pressed: { opacity: 0.5 },
});
