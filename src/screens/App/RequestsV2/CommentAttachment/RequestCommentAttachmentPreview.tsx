import { StyleSheet, View } from 'react-native';
import { AutosizeImage } from '@/components/fields/Attachments/AutosizeImage';
import type { CommentAttachmentFile } from '@/data/requests/CommentAttachmentFile';
import { Card } from '@/design-system/Card/Card';
import { Icon } from '@/design-system/Icon/Icon';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getFileSizeString } from '@/utils/fileSizes';
import { getCommentAttachmentIcon } from './getCommentAttachmentIcon';

/** What is about to be sent: a picture as itself, another file as what it is. */
export function RequestCommentAttachmentPreview({
  attachment,
}: {
  attachment: CommentAttachmentFile;
}) {
  const { t } = useTranslation();
  const { uri, name, size, mimeType } = attachment;
  return (
    <View style={layoutSharedStyles.gap12}>
      {mimeType?.startsWith('image/') ? (
        <AutosizeImage source={{ uri }} accessibilityLabel={name} style={styles.picture} />
      ) : (
        <Card contentWrapperStyle={styles.file}>
          <Icon icon={getCommentAttachmentIcon(mimeType)} size={8} appearance="secondary" />
        </Card>
      )}
      {size ? <Typography align="center">{getFileSizeString(size, t)}</Typography> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: 8 },
  file: { alignItems: 'center', paddingVertical: 48 },
});
