/*
 * Splits the attachments of an announcement into pictures and other files and renders them in full
 * or as a preview. The mode sets the height of the pictures, the component that draws them and the
 * number of files listed. Pictures and files alike get a download control from
 * `AttachmentDownloadView`, which shows only its icon on a picture. Without attachments nothing is
 * rendered, not even the padding of the block.
 */
import { StyleSheet, View } from 'react-native';
import { RetriedImage } from '@/components/fields/Attachments/RetriedImage';
import { Strip } from '@/components/lists/Strip/Strip';
import type { AnnouncementAttachment } from '@/data/announcements/AnnouncementRecipient';
import { Image } from '@/design-system/Image/Image';
import { SCREEN_WIDTH } from '@/design-system/layout/screenSize';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { writeFileSize } from '@/utils/fileSizes';
import { isAttachmentTypeImage } from '@/utils/isAttachmentTypeImage';
import { AttachmentDownloadView } from '../widgets/AttachmentDownloadView/AttachmentDownloadView';

type Props = {
  attachments?: AnnouncementAttachment[] | null;
  /**
   * Shows every file, with large pictures. Otherwise a preview: small pictures and only the first
   * other file.
   */
  showAllAttachments: boolean;
};

/** The attachments of an announcement: pictures side by side, other files below them. */
export function AnnouncementAttachmentView({ attachments, showAllAttachments }: Props) {
  const { t } = useTranslation();
  if (!attachments?.length) return null;
  const pictures = attachments.filter((file) => isAttachmentTypeImage(file.content_type));
  // Takes whatever the picture filter left, so an attachment never appears in both lists.
  const files = attachments.filter((file) => !pictures.includes(file));
  // Height of a picture in a preview, halved when a file is listed below it. Two pictures and a
  // document give pictures of 50 and one file row; the same pictures alone are 100 high. With all
  // attachments shown, the height is 300 instead.
  const glimpse = files.length > 0 ? 50 : 100;
  // A preview is too small for the button that loads a failed picture again.
  const Picture = showAllAttachments ? RetriedImage : Image;
  // A picture without a URL still gets its box with the grey background, so the others keep their
  // places.
  const boxes = pictures.map(({ name, url }, index) => (
    <View
      key={index}
      style={[
        styles.picture,
        { height: showAllAttachments ? 300 : glimpse },
        pictures.length > 1 && styles.oneOfSeveral,
      ]}
    >
      {url ? (
        <Picture
          source={{ uri: url }}
          accessibilityLabel={name ?? ''}
          resizeMode="cover"
          containerStyle={StyleSheet.absoluteFill}
          style={styles.fill}
        />
      ) : null}
      <View style={[styles.download, glimpse === 50 && !showAllAttachments && styles.low]}>
        <AttachmentDownloadView name={name} url={url} showDownloadButtonOnly showIconOnly />
      </View>
    </View>
  ));
  // A single picture fills the width and needs no strip. Several are 65% of the screen width each,
  // so part of the next one shows that there is more to scroll to. A file whose size is missing or
  // 0 is listed without a size.
  return (
    <View style={styles.block}>
      {pictures.length > 1 ? <Strip contentContainerStyle={styles.strip}>{boxes}</Strip> : boxes}
      {files.slice(0, showAllAttachments ? files.length : 1).map(({ name, size, url }, index) => (
        <AttachmentDownloadView
          key={index}
          name={name}
          size={size ? writeFileSize(size, t) : null}
          url={url}
          paddingStyle={styles.file}
        />
      ))}
    </View>
  );
}

/**
 * `low` centres the download button in a picture of height 50: the button is 32 high, which leaves
 * 18, or 9 above and 9 below. Change it together with the preview height.
 */
const styles = StyleSheet.create({
  block: { gap: 16, paddingVertical: 16 },
  strip: { gap: 8 },
  picture: {
    width: '100%',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: appColors.GrayModern100,
  },
  oneOfSeveral: { width: SCREEN_WIDTH * 0.65 },
  fill: { width: '100%', height: '100%' },
  download: {
    position: 'absolute',
    top: 12,
    end: 12,
    width: 36,
    height: 32,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: appColors.GrayModern400,
    backgroundColor: appColors.WHITE,
  },
  low: { top: 9 },
  file: { padding: 12 },
});
