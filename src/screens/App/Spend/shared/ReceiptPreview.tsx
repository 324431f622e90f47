import { Pressable, StyleSheet, View } from 'react-native';
import { useAttachmentDownload } from '@/components/fields/Attachments/useAttachmentDownload';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { canOpenFile } from '@/core/files/canOpenFile';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Image } from '@/design-system/Image/Image';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { openPickedReceipt } from './openPickedReceipt';
import { isPicked, type Receipt } from './Receipt';

/** The receipt in place, and below it its name; a press shows all of it in the system's viewer. */
export function ReceiptPreview({ receipt }: { receipt: Receipt | null }) {
  const { t } = useTranslation();
  if (receipt) return <File receipt={receipt} />;
  return <Document icon={IconEnum.Receipt} text={t('spend.label.upload_files.no_files')} />;
}

function File({ receipt }: { receipt: Receipt }) {
  const { t } = useTranslation();
  const { uri, fileName, type } = receipt;
  const canOpen = isPicked(receipt) || canOpenFile(uri);
  const { isDownloading, download } = useAttachmentDownload({
    name: fileName,
    url: uri,
    open: isPicked(receipt) ? () => openPickedReceipt(receipt) : undefined,
  });
  const isPicture = canOpen && type.includes('image');

  return (
    <View style={layoutSharedStyles.gap8}>
      <Pressable
        role="button"
        aria-label={fileName}
        disabled={!canOpen}
        onPress={download}
        style={({ pressed }) => [styles.frame, pressed && styles.pressed]}
      >
        {isPicture ? (
          <Image
            source={{ uri }}
            resizeMode="contain"
            containerStyle={styles.content}
            style={styles.content}
          />
        ) : (
          <Document icon={IconEnum.FileLines} />
        )}
      </Pressable>
      <View style={[layoutSharedStyles.rowCenter, layoutSharedStyles.gap8]}>
        <Typography appearance="secondary" numberOfLines={1} style={layoutSharedStyles.flex}>
          {fileName}
        </Typography>
        {canOpen && !isPicked(receipt) ? (
          <Button
            variant="tertiary"
            size="s"
            iconLeading={IconEnum.ArrowDownToBracket}
            accessibilityLabel={`${t('label.download')} ${fileName}`}
            onPress={download}
          />
        ) : null}
      </View>
      <LoadingModal loading={isDownloading} />
    </View>
  );
}

const Document = ({ icon, text }: { icon: string; text?: string }) => (
  <View style={[styles.frame, styles.document]}>
    <Icon icon={icon} size={10} appearance="tertiary" />
    {text ? (
      <Typography align="center" appearance="secondary" numberOfLines={2}>
        {text}
      </Typography>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: 8, backgroundColor: appColors.GrayModern100 },
  pressed: { opacity: 0.8 },
  content: { width: '100%', height: 262 },
  document: { alignItems: 'center', justifyContent: 'center', gap: 12, height: 132, padding: 16 },
});
