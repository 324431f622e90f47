/*
 * Shows one notification in a sheet: its title and day, the message as HTML, and the attachment. A
 * picture is shown inline and opens the full-screen preview, with its download button next to the
 * close button; another kind of file gets a row in the body. The parent controls the sheet through
 * `showDetail`, while the preview's visibility is local state. Downloading from any of these
 * places ends by closing the sheet.
 */
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { MemoizedRenderHtml } from '@/components/messages/MemoizedRenderHtml/MemoizedRenderHtml';
import { PickerSheet } from '@/components/sheets/PickerSheet/PickerSheet';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { Image } from '@/design-system/Image/Image';
import { images } from '@/design-system/images/images';
import { SCREEN_HEIGHT } from '@/design-system/layout/screenSize';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { writeFileSize } from '@/utils/fileSizes';
import { isAttachmentTypeImage } from '@/utils/isAttachmentTypeImage';
import { stripHtml } from '@/utils/stripHtml';
import { AttachmentDownloadView } from '../widgets/AttachmentDownloadView/AttachmentDownloadView';
import { ImagePreviewModal } from './ImagePreviewModal';

// `dayjs.utc` does not exist until the plugin is registered, so this must run before the first day
// is formatted.
dayjs.extend(utc);

type Props = {
  /**
   * May be undefined while nothing is selected; nothing is rendered then.
   */
  notification: InboxNotification | undefined;
  showDetail: boolean;
  /**
   * Also called after a download, not just when the sheet is dismissed.
   */
  onClose: () => void;
  /** The title of the sheet. Defaults to the notification's own title. */
  heading?: string;
};

/** Formats the calendar day in UTC, as the service sent it, whatever the phone's time zone. */
const formatServiceDay = (moment: string | null | undefined) =>
  moment ? dayjs.utc(moment).format('ddd, DD MMM, YYYY') : undefined;

/** A notification in full. */
export function NotificationDetailModal({ notification, showDetail, onClose, heading }: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  // Must stay above the early return below: React needs the same hooks in the same order on each
  // render, whether or not there is a notification.
  const [showImagePreview, setShowImagePreview] = useState(false);
  if (!notification) return null;

  const { title, message, attachment, created_at, updated_at } = notification;
  // Notifications about a decision on a request have the same text as title and message.
  const isTitleAll = stripHtml(message ?? '') === title;
  // Both the type and an address are needed. An image without an address is treated as an ordinary
  // file, so it appears as a row instead of an empty picture.
  const isPicture = isAttachmentTypeImage(attachment?.content_type) && Boolean(attachment?.url);
  // Shared by the row and the button. A size that is missing or 0 becomes null rather than a
  // written size.
  const file = {
    name: attachment?.name,
    size: attachment?.size ? writeFileSize(attachment.size, t) : null,
    url: attachment?.url,
  };
  // A `heading` changes three things: it takes the place of the title, the notification's own
  // title moves into the body, and the day comes from `updated_at` instead of `created_at`. The
  // preview is tied to `showDetail` as well, so it cannot stay open over a sheet that has been
  // closed.
  return (
    <PickerSheet
      isVisible={showDetail}
      icon={images.mail_icon}
      title={heading ?? title ?? ''}
      subtitle={formatServiceDay(heading ? updated_at : created_at)}
      onClose={onClose}
    >
      <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
        {heading && title ? <CustomText text={title} style={text.textBold16Blackish} /> : null}
        {message && !isTitleAll ? <MemoizedRenderHtml source={{ html: message }} /> : null}
        {isPicture ? (
          <Pressable
            role="button"
            aria-label={attachment?.name ?? ''}
            onPress={() => setShowImagePreview(true)}
          >
            <Image
              source={{ uri: attachment?.url ?? '' }}
              resizeMode="cover"
              style={styles.picture}
            />
          </Pressable>
        ) : null}
        {attachment && !isPicture ? (
          <AttachmentDownloadView {...file} onDownload={onClose} paddingStyle={styles.file} />
        ) : null}
      </ScrollView>
      <View style={styles.buttons}>
        {isPicture ? (
          <AttachmentDownloadView {...file} showDownloadButtonOnly onDownload={onClose} />
        ) : null}
        <CustomButton
          text={t('label.close')}
          onPress={onClose}
          style={styles.close}
          textStyle={text.textMedium14GrayUtility700}
        />
      </View>
      <ImagePreviewModal
        isVisible={showImagePreview && showDetail}
        notification={notification}
        onClose={() => setShowImagePreview(false)}
        onDownload={() => {
          // Reset before the sheet closes, because this component can stay mounted. If the state
          // were left true, the next notification opened would show its preview at once.
          setShowImagePreview(false);
          onClose();
        }}
      />
    </PickerSheet>
  );
}

/**
 * `scroll` is as high as its content up to half the screen, for example 400 on a screen of 800. A
 * longer message scrolls inside that height, and the buttons below it stay in view. Without
 * `flexGrow: 0` a scroll view would grow to fill free space even for a short text.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, maxHeight: SCREEN_HEIGHT / 2 },
  body: { gap: 16, padding: 16 },
  picture: { width: '100%', minHeight: 130, height: 220, maxHeight: 380, borderRadius: 12 },
  file: { padding: 12 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  close: {
    flex: 1,
    borderWidth: 1,
    borderColor: appColors.GrayUtility300,
    backgroundColor: 'transparent',
  },
});
