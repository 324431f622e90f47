import { StyleSheet, View } from 'react-native';
import { canOpenFile } from '@/core/files/canOpenFile';
import { downloadAndOpenDocument } from '@/core/files/downloadAndOpenDocument';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { useAttachmentDownload } from '../../fields/Attachments/useAttachmentDownload';

/** Height of a row whose name fits on one line. */
export const DOCUMENT_HEIGHT = 57;

type Props = { title: string | null | undefined; url: string | null | undefined };

/** The name of a document, with a download button where it has an address that may be opened. */
export function DownloadDocumentItem({ title, url }: Props) {
  const name = title ?? '';
  return (
    <View style={styles.row}>
      <Typography
        variant="titleSmall"
        appearance="secondary"
        accessibilityRole="text"
        style={layoutSharedStyles.flex}
      >
        {name}
      </Typography>
      {canOpenFile(url) && <DownloadButton name={name} url={url} />}
    </View>
  );
}

function DownloadButton({ name, url }: { name: string; url: string }) {
  const { t } = useTranslation();
  const { isDownloading, download } = useAttachmentDownload({
    name,
    url,
    // The name has no file extension, so the type is found from the address or the content.
    open: () => downloadAndOpenDocument({ url, fileName: name }),
  });
  return (
    <Button
      variant="tertiary"
      iconLeading={IconEnum.ArrowDownToBracket}
      accessibilityLabel={`${t('download')} ${name}`}
      loading={isDownloading}
      disabled={isDownloading}
      onPress={download}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: DOCUMENT_HEIGHT,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: appColors.GRAY100,
  },
});
