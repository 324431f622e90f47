import { StyleSheet } from 'react-native';
import { AutosizeImage } from '@/components/fields/Attachments/AutosizeImage';
import { Strip } from '@/components/lists/Strip/Strip';
import type { AnnouncementAttachment } from '@/data/announcements/AnnouncementRecipient';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { SCREEN_WIDTH } from '@/design-system/layout/screenSize';

/**
 * A single picture fills the width. Several scroll sideways, with the edge of the next one visible.
 */
export function AnnouncementImageAttachments({ images }: { images: AnnouncementAttachment[] }) {
  const pictures = images.map(({ name, url }, index) => (
    <AutosizeImage
      key={index}
      accessibilityLabel={name ?? ''}
      source={{ uri: url ?? '' }}
      style={[styles.picture, images.length > 1 && styles.oneOfSeveral]}
    />
  ));
  if (images.length < 2) return pictures;
  return (
    <Strip style={styles.strip} contentContainerStyle={styles.pictures}>
      {pictures}
    </Strip>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: 12 },
  oneOfSeveral: { width: SCREEN_WIDTH - 5 * layoutPadding },
  // Pictures scroll up to the edges of the screen.
  strip: { marginHorizontal: -layoutPadding },
  pictures: { gap: 8, paddingHorizontal: layoutPadding, alignItems: 'center' },
});
