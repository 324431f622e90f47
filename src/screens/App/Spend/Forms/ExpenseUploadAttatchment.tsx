/*
 * Lets a person pick, replace or delete a receipt, and previews the current one. No receipt is
 * kept here: a picked file or a deletion goes to `onChange`, and the result is seen once the
 * parent passes a new `receipt`. The empty box and the replace button start the same picker, whose
 * list of files being read also makes them busy. While the service reads the receipt, the header's
 * buttons are hidden and the preview carries a note.
 */
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import { useAttachmentPicker } from '@/components/fields/Attachments/useAttachmentPicker';
import { ActionSheet } from '@/components/sheets/ActionSheet/ActionSheet';
import { MenuSheet } from '@/components/sheets/MenuSheet/MenuSheet';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import type { Receipt } from '../shared/Receipt';
import { type PdfTouches, ReceiptPreview } from '../shared/ReceiptPreview';

const MEGABYTES = 5;

type Props = {
  /**
   * Null shows the empty box for picking a file; otherwise the preview takes its place.
   */
  receipt: Receipt | null;
  /** The service is still reading the receipt. */
  isOCRLoading?: boolean;
  /**
   * Null means that the receipt was deleted. Otherwise it is a newly picked file, so a stored
   * receipt is never handed back through here.
   */
  onChange: (receipt: PickedAttachment | null) => void;
} & PdfTouches;

/** The one receipt of a claim: a photo or a PDF. */
export function ExpenseUploadAttatchment({
  receipt,
  isOCRLoading = false,
  onChange,
  ...touches
}: Props) {
  const { t } = useTranslation();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Shared by the empty box and the picker, so both name the same formats and size.
  const acceptedText = t('spend.input.multimedia_formats', { count: MEGABYTES });
  // The picker hands over a list, of which only the first file is taken, because a claim has one
  // receipt. `reading` holds the names of files still being read, and `sheet` has the properties
  // for the `ActionSheet` below.
  const { reading, open, sheet } = useAttachmentPicker(
    ([picked]) => {
      // An empty list changes nothing. When replacing, the old receipt therefore stays until
      // another file has actually been picked.
      if (picked) onChange(picked);
    },
    false,
    { documentTypes: ['application/pdf'], acceptedText },
  );
  // The menu has to be closed explicitly. Its sheet is rendered even without a receipt, so it
  // would otherwise stay open after the button that opens it has gone.
  const remove = () => {
    setIsMenuOpen(false);
    onChange(null);
  };

  return (
    <View style={layoutSharedStyles.gap8}>
      <View style={styles.header}>
        <Typography variant="labelMedium" appearance="tertiary" style={layoutSharedStyles.flex}>
          {t('spend.label.upload_purchase_receipt')}
        </Typography>
        {receipt && !isOCRLoading ? (
          <>
            <Button
              variant="tertiary"
              size="s"
              iconLeading={IconEnum.ArrowsRotate}
              accessibilityLabel={t('attachment_type')}
              loading={reading.length > 0}
              disabled={reading.length > 0}
              onPress={open}
            />
            <Button
              variant="tertiary"
              size="s"
              iconLeading={IconEnum.EllipsisVertical}
              accessibilityLabel={`${t('spend.label.manage')} ${receipt.fileName}`}
              onPress={() => setIsMenuOpen(true)}
            />
          </>
        ) : null}
      </View>
      {receipt ? (
        <ReceiptPreview receipt={receipt} note={isOCRLoading ? <Reading /> : null} {...touches} />
      ) : (
        <EmptyReceipt acceptedText={acceptedText} readName={reading[0]} onPress={open} />
      )}
      <ActionSheet {...sheet} />
      <MenuSheet
        isVisible={isMenuOpen}
        title={receipt?.fileName || t('spend.label.manage')}
        onClose={() => setIsMenuOpen(false)}
        options={[
          {
            icon: IconEnum.TrashCan,
            label: t('spend.label.delete'),
            isDangerous: true,
            onPress: remove,
          },
        ]}
      />
    </View>
  );
}

type EmptyReceiptProps = {
  acceptedText: string;
  /** Name of the file that is being read. */
  readName?: string;
  onPress: () => void;
};

/**
 * `readName` controls the whole busy state. With "bill.pdf", the box is disabled, which prevents a
 * second pick during the first, a spinner replaces the icon, and the file name replaces the
 * prompt. Without a name, the box can be pressed and shows the prompt.
 */
function EmptyReceipt({ acceptedText, readName, onPress }: EmptyReceiptProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-busy={Boolean(readName)}
      disabled={Boolean(readName)}
      onPress={onPress}
      style={({ pressed }) => [styles.empty, pressed && styles.pressed]}
    >
      {readName ? (
        <ActivityIndicator color={appColors.PRIMARY700} style={styles.spinner} />
      ) : (
        <Avatar variant="icon" icon={IconEnum.ArrowUpFromBracket} size="l" />
      )}
      <Typography variant="titleSmall" numberOfLines={1}>
        {readName ?? t('spend.placeholder.choose_file').trim()}
      </Typography>
      <Typography variant="bodySmall" appearance="tertiary" align="center">
        {acceptedText}
      </Typography>
    </Pressable>
  );
}

/** The form can be filled in while the receipt is being read: typed values are kept. */
function Reading() {
  // The status role lets a screen reader announce this note without moving the focus away from the
  // field being filled in.
  const { t } = useTranslation();
  return (
    <View role="status" style={styles.reading}>
      <ActivityIndicator color={appColors.PRIMARY700} />
      <Typography variant="bodySmall" appearance="secondary" style={layoutSharedStyles.flex}>
        {t('spend.label.receipt_details_saved')}
      </Typography>
    </View>
  );
}

/**
 * The header and the empty box have a minimum height instead of a fixed one, so they can grow with
 * long translations or a larger font.
 */
const styles = StyleSheet.create({
  // As high as with the buttons, which come once the receipt has been read.
  header: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32 },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 132,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: appColors.GrayModern300,
    backgroundColor: appColors.WHITE,
  },
  pressed: { backgroundColor: appColors.GRAY50 },
  // As high as the picture that it replaces.
  spinner: { height: 48 },
  reading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    // The text would be unreadable on the receipt behind it.
    backgroundColor: appColors.WHITE,
  },
});
