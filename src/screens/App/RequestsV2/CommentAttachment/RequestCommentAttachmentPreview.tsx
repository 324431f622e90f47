/*
 * Chooses between three previews by MIME type and shows the file size below. An icon card is the
 * starting point; a picture or a PDF replaces it. Loading a PDF feeds back into the state: its
 * page size corrects the frame, and an error brings back the icon card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutosizeImage } from '@/components/fields/Attachments/AutosizeImage';
import { Loader } from '@/components/messages/Loader/Loader';
import { jLogger } from '@/core/logging/jLogger';
import type { CommentAttachmentFile } from '@/data/requests/CommentAttachmentFile';
import { Card } from '@/design-system/Card/Card';
import { Icon } from '@/design-system/Icon/Icon';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { PdfView } from '@/platform/pdfView';
import { writeFileSize } from '@/utils/fileSizes';
import { getCommentAttachmentIcon } from './getCommentAttachmentIcon';

/** The aspect ratio of a page until its file has loaded. */
const PORTRAIT = 1 / Math.SQRT2;

/**
 * A preview of the file to send: pictures and the first page of a PDF are rendered, other files are
 * shown by icon and name.
 */
export function RequestCommentAttachmentPreview({
  attachment,
}: {
  attachment: CommentAttachmentFile;
}) {
  const { t } = useTranslation();
  const { uri, name, size, mimeType } = attachment;
  // Width divided by height, about 0.707 at first: a frame 300 wide is then about 424 high, which
  // gives the page room before its real size is known.
  const [ratio, setRatio] = useState(PORTRAIT);
  // Stays true until the component is mounted anew, so a PDF that failed isn't tried again at the
  // next render.
  const [isUnreadable, setIsUnreadable] = useState(false);
  // Also covers files without a MIME type and PDFs that could not be rendered.
  let preview = (
    <Card contentWrapperStyle={styles.file}>
      <Icon icon={getCommentAttachmentIcon(mimeType)} size={8} appearance="secondary" />
    </Card>
  );
  if (mimeType?.startsWith('image/')) {
    preview = <AutosizeImage source={{ uri }} accessibilityLabel={name} style={styles.picture} />;
  } else if (mimeType === 'application/pdf' && !isUnreadable) {
    preview = (
      <View style={[styles.page, { aspectRatio: ratio }]}>
        <PdfView
          isPicture
          uri={uri}
          label={name}
          loader={<Loader />}
          onLoad={({ width, height }) => {
            // A zero would give a ratio of 0, Infinity or NaN, so such sizes keep the previous
            // ratio. A landscape page of 842 by 595 gives about 1.42.
            if (width && height) setRatio(width / height);
          }}
          onError={(failure) => {
            jLogger.error(failure, 'Comment attachment pdf render error');
            setIsUnreadable(true);
          }}
        />
      </View>
    );
  }
  // A missing size and a size of 0 both show no text. The ternary matters, since `size && …` would
  // put a bare 0 into a View, which React Native rejects outside a text element.
  return (
    <View style={layoutSharedStyles.gap12}>
      {preview}
      {size ? <Typography align="center">{writeFileSize(size, t)}</Typography> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 8 },
  page: {
    width: '100%',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    // The background is as white as the screen, so the preview needs a border.
    borderColor: appColors.GrayModern300,
  },
  file: { alignItems: 'center', paddingVertical: 48 },
});
