import { Pressable, StyleSheet, View } from 'react-native';
import { useAttachmentDownload } from '@/components/fields/Attachments/useAttachmentDownload';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { canOpenFile } from '@/core/files/canOpenFile';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Image } from '@/design-system/Image/Image';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { isPicked, type Receipt } from './Receipt';

/** The receipt in place; a press shows all of it in the system's viewer. */
export function ReceiptPreview({ receipt }: { receipt: Receipt | null }) {
  const { t } = useTranslation();
  const { uri = '', fileName = '', type = '' } = receipt ?? {};
  const { isDownloading, download } = useAttachmentDownload({ name: fileName, url: uri });
  if (!receipt)
    return <Document icon={IconEnum.Receipt} text={t('spend.label.upload_files.no_files')} />;

  const canOpen = !isPicked(receipt) && canOpenFile(uri);
  return (
    <Pressable
      role="button"
      aria-label={fileName}
      disabled={!canOpen}
      onPress={download}
      style={({ pressed }) => [styles.frame, pressed && styles.pressed]}
    >
      {type.includes('image') && (canOpen || isPicked(receipt)) ? (
        <Image
          source={{ uri }}
          resizeMode="contain"
          containerStyle={styles.picture}
          style={styles.picture}
        />
      ) : (
        <Document icon={IconEnum.FileLines} text={fileName} />
      )}
      <LoadingModal loading={isDownloading} />
    </Pressable>
  );
}

const Document = ({ icon, text }: { icon: string; text: string }) => (
  <View style={[styles.frame, styles.document]}>
    <Icon icon={icon} size={10} appearance="tertiary" />
    <Typography align="center" appearance="secondary" numberOfLines={2}>
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: 8, backgroundColor: appColors.GrayModern100 },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', height: 262 },
  document: { alignItems: 'center', justifyContent: 'center', gap: 12, height: 132, padding: 16 },
});
