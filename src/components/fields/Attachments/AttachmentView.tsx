/*
 * Draws a framed row with the name and size of a file and, beside them, up to three things: a
 * reading indicator, a download button and a delete button. Each depends on its own condition, so
 * they can appear together. Downloading is handled in a component of its own, which keeps its
 * state apart from the row, while deleting is left to the caller.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { canOpenFile } from '@/core/files/canOpenFile';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { layoutPresets } from '@/design-system/layout/layoutPresets';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { normalize } from '@/design-system/text/normalize';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { DeleteButton } from './DeleteButton';
import { useAttachmentDownload } from './useAttachmentDownload';

type Props = {
  name: string;
  /** Shown as it is. */
  size?: string | number | null;
  /**
   * Without an address that `canOpenFile` accepts there is no download button.
   */
  url?: string | null;
  /**
   * Applied last, so it can override the frame's own styles as well as add padding.
   */
  paddingStyle?: StyleProp<ViewStyle>;
  /**
   * Passed on to the download hook together with the name and the address; nothing here calls it
   * directly.
   */
  onDownload?: () => void;
  /**
   * This alone decides whether the delete button appears. It doesn't depend on `onPressDelete`, so
   * set both.
   */
  showDelete?: boolean;
  onPressDelete?: () => void;
  /** The file is still being read. */
  isBusy?: boolean;
};

/** An attached file, with buttons to open and to delete it. */
export function AttachmentView({
  name,
  size,
  url,
  paddingStyle,
  onDownload,
  showDelete = false,
  onPressDelete,
  isBusy = false,
}: Props) {
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  return (
    <View
      style={[
        globalStyles.shadow,
        styles.frame,
        { backgroundColor: theme.WHITE, borderColor: theme.GRAY },
        paddingStyle,
      ]}
    >
      <View style={layoutPresets.alignSpaceBlock}>
        <View style={styles.file}>
          <Picture source={images.attachmentImgIcon} />
          <View style={styles.texts}>
            <CustomText text={name} numberOfLines={2} style={text.textMediumDarkGray14} />
            {size ? <CustomText text={size} style={text.textReg14Gray500} /> : null}
          </View>
        </View>
        <View style={styles.actions}>
          {isBusy ? <ActivityIndicator size="small" color={appColors.PRIMARY700} /> : null}
          {canOpenFile(url) ? (
            <DownloadButton name={name} url={url} onDownload={onDownload} />
          ) : null}
          {showDelete ? (
            <DeleteButton
              name={name}
              size={20}
              color={appColors.GRAY700}
              style={layoutPresets.left3}
              onPress={onPressDelete}
            />
          ) : null}
        </View>
      </View>
    </View>
  );
}

/**
 * Mounted only after `canOpenFile` has accepted the address, which is why `url` is a plain string
 * here. It also keeps the download hook from running for rows that have nothing to download.
 */
function DownloadButton(props: { name: string; url: string; onDownload?: () => void }) {
  const { isDownloading, download } = useAttachmentDownload(props);
  const { t } = useTranslation();
  // The indicator takes the place of the button, so a second press can't start another download
  // while one is running.
  if (isDownloading) return <ActivityIndicator size="small" color={appColors.PRIMARY700} />;
  return (
    <Pressable
      role="button"
      aria-label={`${t('download')} ${props.name}`}
      hitSlop={UXTapZone}
      onPress={download}
      style={({ pressed }) => pressed && { opacity: 0.5 }}
    >
      <Picture source={images.attachmentDownloadIc} size={normalize(20)} />
    </Pressable>
  );
}

/**
 * The file part takes the free width and the actions keep their own, so a long name wraps, to two
 * lines at most, instead of pushing the buttons out.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: normalize(12) },
  file: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginStart: normalize(14) },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginStart: normalize(14),
  },
});
