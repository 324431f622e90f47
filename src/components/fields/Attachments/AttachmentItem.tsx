/*
 * Shows an attachment as a row with its name, its size and a button that opens it. The row decides
 * whether there is a button at all, and the button owns the download and its loading state, so a
 * row without a button never runs the download hook.
 */
import { View } from 'react-native';
import { canOpenFile } from '@/core/files/canOpenFile';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { writeFileSize } from '@/utils/fileSizes';
import { type AttachmentDownload, useAttachmentDownload } from './useAttachmentDownload';

type Props = Omit<AttachmentDownload, 'url'> & {
  /**
   * Looser than in the download's own type, because an attachment may come without an address.
   */
  url?: string | null;
  /**
   * The line for the size is left out if this is null, empty or the number 0.
   */
  size?: number | string | null;
  /** Set on the button. */
  testID?: string;
  /** Shows a disabled button if the file can't be opened, instead of none. */
  keepsButton?: boolean;
};

/** An attachment of second-generation screens. */
export function AttachmentItem({ name, url, size, keepsButton = false, ...others }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[layoutSharedStyles.rowCenter, layoutSharedStyles.gap12]}>
      <Icon icon={IconEnum.Paperclip} size={4} />
      <View style={[layoutSharedStyles.gap4, layoutSharedStyles.flex]}>
        <Typography variant="titleSmall" appearance="secondary" accessibilityRole="text">
          {name}
        </Typography>
        {size ? (
          <Typography variant="bodySmall" appearance="secondary">
            {writeFileSize(size, t)}
          </Typography>
        ) : null}
      </View>
      {canOpenFile(url) || keepsButton ? <OpenButton {...others} name={name} url={url} /> : null}
    </View>
  );
}

/**
 * Drawn also for a file that can't be opened if `keepsButton` is set, so it checks the address
 * again to disable itself.
 */
function OpenButton({ testID, url, ...file }: Props) {
  // The hook takes a string only, hence the fallback. The check for `disabled` uses the original
  // `url`.
  const { isDownloading, download } = useAttachmentDownload({ ...file, url: url ?? '' });
  const { t } = useTranslation();
  return (
    <Button
      variant="secondary"
      iconLeading={IconEnum.ChevronRight}
      flipIconLeadingForRTL
      testID={testID}
      accessibilityLabel={`${t('download')} ${file.name}`}
      loading={isDownloading}
      disabled={isDownloading || !canOpenFile(url)}
      onPress={download}
      style={{ borderColor: '#00000014' }}
    />
  );
}
