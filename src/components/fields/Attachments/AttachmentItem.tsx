import { View } from 'react-native';
import { canOpenFile } from '@/core/files/canOpenFile';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getFileSizeString } from '@/utils/fileSizes';
import { type AttachmentDownload, useAttachmentDownload } from './useAttachmentDownload';

type Props = Pick<AttachmentDownload, 'name' | 'onDownload' | 'open'> & {
  url?: string | null;
  /** In bytes. */
  size?: number | string | null;
};

/** An attachment of second-generation screens. */
export function AttachmentItem({ name, url, size, ...others }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[layoutSharedStyles.rowCenter, layoutSharedStyles.gap12]}>
      <Icon icon={IconEnum.Paperclip} size={4} />
      <View style={[layoutSharedStyles.gap4, layoutSharedStyles.flex]}>
        <Typography variant="titleSmall" appearance="secondary">
          {name}
        </Typography>
        {size ? (
          <Typography variant="bodySmall" appearance="secondary">
            {getFileSizeString(Number(size), t)}
          </Typography>
        ) : null}
      </View>
      {canOpenFile(url) ? <OpenButton {...others} name={name} url={url} /> : null}
    </View>
  );
}

function OpenButton(props: AttachmentDownload) {
  const { isDownloading, download } = useAttachmentDownload(props);
  const { t } = useTranslation();
  return (
    <Button
      variant="secondary"
      iconLeading={IconEnum.ChevronRight}
      flipIconLeadingForRTL
      accessibilityLabel={`${t('download')} ${props.name}`}
      loading={isDownloading}
      disabled={isDownloading}
      onPress={download}
      style={{ borderColor: '#00000014' }}
    />
  );
}
