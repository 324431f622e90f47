/*
 * Draws a receipt as a PDF, an image or a placeholder, with its name below and a download button
 * for a stored file that can be opened. `ReceiptPreview` handles the missing receipt and passes
 * the rest to `File`, which chooses the form from the file's type and from whether it can be
 * opened. `Pages` holds the PDF view and reports touches to the screen through the `PdfTouches`
 * callbacks. `File` and `Pages` each remember a failed load and then show a `Document` in place of
 * the content.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAttachmentDownload } from '@/components/fields/Attachments/useAttachmentDownload';
import { Loader } from '@/components/messages/Loader/Loader';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useFailedLoad } from '@/core/device/useFailedLoad';
import { canOpenFile } from '@/core/files/canOpenFile';
import { jLogger } from '@/core/logging/jLogger';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Image } from '@/design-system/Image/Image';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { PdfView } from '@/platform/pdfView';
import { openPickedReceipt } from './openPickedReceipt';
import { isPicked, type Receipt } from './Receipt';

export type PdfTouches = {
  /**
   * Between these two calls the screen must not scroll, so that the PDF can be scrolled and zoomed.
   */
  onPdfTouchStart: () => void;
  /**
   * Also called when a touch is cancelled and when the PDF fails to load, so it can come without a
   * start before it.
   */
  onPdfTouchEnd: () => void;
};

type Props = PdfTouches & {
  receipt: Receipt | null;
  /** Shown over the lower edge of the receipt. */
  note?: ReactNode;
};

/**
 * The preview of a receipt, with the file's name below. A press on an image opens it in the
 * system's viewer.
 */
export function ReceiptPreview({ receipt, ...others }: Props) {
  const { t } = useTranslation();
  if (receipt) return <File receipt={receipt} {...others} />;
  return <Document icon={IconEnum.Receipt} text={t('spend.label.upload_files.no_files')} />;
}

function File({ receipt, note, ...touches }: Props & { receipt: Receipt }) {
  const { t } = useTranslation();
  const { uri, fileName, type } = receipt;
  // A picked receipt counts as openable without a check; `canOpenFile` is asked only about the URI
  // of a stored one.
  const canOpen = isPicked(receipt) || canOpenFile(uri);
  // Holds the URI that failed, not just a flag. The image is hidden only while `failed` equals the
  // current URI, so another receipt in the same place gets its own attempt.
  const [failed, setFailed] = useFailedLoad();
  // A press on the image and the download button both run `download`. A picked receipt brings its
  // own way to open, which writes its base64 data to a file first; for a stored one `open` stays
  // undefined.
  const { isDownloading, download } = useAttachmentDownload({
    name: fileName,
    url: uri,
    open: isPicked(receipt) ? () => openPickedReceipt(receipt) : undefined,
  });

  // An openable file whose type doesn't contain 'image' goes to the PDF view: 'application/pdf'
  // does, 'image/png' doesn't. A file that can't be opened gets a disabled frame with an icon and
  // no error text, because nothing has failed.
  return (
    <View style={layoutSharedStyles.gap8}>
      <View>
        {canOpen && !type.includes('image') ? (
          <Pages key={uri} uri={uri} fileName={fileName} {...touches} />
        ) : (
          <Pressable
            role="button"
            aria-label={fileName}
            disabled={!canOpen}
            onPress={download}
            style={({ pressed }) => [styles.frame, pressed && styles.pressed]}
          >
            {canOpen && failed !== uri ? (
              <Image
                source={{ uri }}
                onError={() => setFailed(uri)}
                resizeMode="contain"
                containerStyle={styles.content}
                style={styles.content}
              />
            ) : (
              <Document
                icon={IconEnum.FileLines}
                text={canOpen && !isPicked(receipt) ? t('something_went_wrong') : undefined}
              />
            )}
          </Pressable>
        )}
        {note ? <View style={styles.note}>{note}</View> : null}
      </View>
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

type PagesProps = { uri: string; fileName: string } & PdfTouches;

function Pages({ uri, fileName, onPdfTouchStart, onPdfTouchEnd }: PagesProps) {
  const { t } = useTranslation();
  // Unlike `File`, this checks only whether anything has failed, not which URI. The `key={uri}`
  // that `File` sets is therefore needed: it mounts a new `Pages` for another PDF, without the old
  // failure.
  const [failed, setFailed] = useFailedLoad();
  if (failed) return <Document icon={IconEnum.FileLines} text={t('something_went_wrong')} />;
  return (
    <View
      onTouchStart={onPdfTouchStart}
      onTouchEnd={onPdfTouchEnd}
      onTouchCancel={onPdfTouchEnd}
      style={[styles.frame, styles.content, styles.pages]}
    >
      <PdfView
        uri={uri}
        label={fileName}
        loader={<Loader />}
        onError={(failure) => {
          jLogger.warn(failure, 'Receipt pdf render error');
          setFailed(uri);
          // The PDF view is removed, so it can't report the end of a touch any more.
          onPdfTouchEnd();
        }}
      />
    </View>
  );
}

/**
 * The lower frame that replaces the content, 132 high instead of 262. Without a text only the icon
 * is shown.
 */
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

/**
 * The note lies over the receipt, and `pointerEvents: 'none'` lets touches through to the image or
 * PDF under it. `content` is shared by the image, its container and the PDF frame, so that they
 * have the same height.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: 8, backgroundColor: appColors.GrayModern100 },
  pressed: { opacity: 0.8 },
  content: { width: '100%', height: 262 },
  note: { position: 'absolute', bottom: 8, start: 8, end: 8, pointerEvents: 'none' },
  // A border, because a PDF page that fills the frame is as white as the screen.
  pages: { borderWidth: 1, borderColor: appColors.GrayModern300 },
  document: { alignItems: 'center', justifyContent: 'center', gap: 12, height: 132, padding: 16 },
});
