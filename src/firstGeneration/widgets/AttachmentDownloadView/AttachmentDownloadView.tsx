/*
 * Chooses between three ways to offer a file: the full row of `AttachmentView`, a titled button or
 * a bare icon. The row is the default and gets the URL unchecked, while the other two appear only
 * for a URL that `canOpenFile` accepts. Both take their progress flag and their download function
 * from `useAttachmentDownload`, and both show a loader while the download runs.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AttachmentView } from '@/components/fields/Attachments/AttachmentView';
import {
  type AttachmentDownload,
  useAttachmentDownload,
} from '@/components/fields/Attachments/useAttachmentDownload';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { Loader } from '@/components/messages/Loader/Loader';
import { canOpenFile } from '@/core/files/canOpenFile';
import { downloadSimple } from '@/design-system/images/glyphs/documents';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';

/**
 * These settings reach only the button with a title. The row and the icon ignore them.
 */
type ButtonStyles = {
  /** Defaults to "Download". */
  buttonTitle?: string;
  downloadButtonStyle?: StyleProp<ViewStyle>;
  downloadTextStyle?: StyleProp<TextStyle>;
  downloadIconColor?: string;
};

type Props = ButtonStyles & {
  name?: string | null;
  url?: string | null;
  /** Shown without formatting. */
  size?: string | number | null;
  /** Called once the file has been downloaded, before it opens. */
  onDownload?: () => void;
  /** Shows a button with a title instead of the row with the file's name. */
  showDownloadButtonOnly?: boolean;
  /** Shows only the icon of that button. */
  showIconOnly?: boolean;
  /** Applies to the row. */
  paddingStyle?: StyleProp<ViewStyle>;
};

/** A file to download and open: as a row, a button or an icon. */
export function AttachmentDownloadView({
  name,
  url,
  size,
  onDownload,
  showDownloadButtonOnly = false,
  showIconOnly = false,
  paddingStyle,
  ...button
}: Props) {
  // A missing name becomes an empty string, so the components below can rely on a string.
  const file = { name: name ?? '', onDownload };
  // `showIconOnly` is not looked at here: without `showDownloadButtonOnly` the row is shown even
  // if it is set.
  if (!showDownloadButtonOnly) {
    return <AttachmentView {...file} url={url} size={size} paddingStyle={paddingStyle} />;
  }
  // Nothing is drawn for a URL that can't be opened. The download hook is called inside the two
  // components below, because a hook can't be called after a conditional return like this one.
  if (!canOpenFile(url)) return null;
  return showIconOnly ? (
    <DownloadIcon {...file} url={url} />
  ) : (
    <DownloadButton {...file} {...button} url={url} />
  );
}

/**
 * The pressable stays in place during a download and only its content changes, with `aria-busy`
 * reporting the state. The file's name is part of the label, so that screen readers can tell
 * several icons on one screen apart.
 */
function DownloadIcon(file: AttachmentDownload) {
  const { t } = useTranslation();
  const { isDownloading, download } = useAttachmentDownload(file);
  return (
    <Pressable
      role="button"
      aria-label={`${t('label.download')} ${file.name}`}
      aria-busy={isDownloading}
      onPress={download}
      style={({ pressed }) => [styles.icon, pressed && styles.pressed]}
    >
      {isDownloading ? (
        <Loader size={20} />
      ) : (
        <IconCreator Icon={downloadSimple} size={22} color={appColors.GrayUtility700} />
      )}
    </Pressable>
  );
}

/**
 * Whatever is not a button setting is gathered in `file` again and goes to the download hook.
 */
function DownloadButton({
  buttonTitle,
  downloadButtonStyle,
  downloadTextStyle,
  downloadIconColor = appColors.GrayUtility700,
  ...file
}: AttachmentDownload & ButtonStyles) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const { isDownloading, download } = useAttachmentDownload(file);
  // The loader replaces the whole button, so a second press can't start another download
  // meanwhile. It takes `downloadButtonStyle` too, which keeps the caller's layout in both states.
  if (isDownloading) {
    return (
      <View style={[styles.loading, downloadButtonStyle]}>
        <Loader size={32} />
      </View>
    );
  }
  // The caller's styles come last in each list and so override the defaults.
  return (
    <CustomButton
      text={buttonTitle ?? t('label.download')}
      Icon={downloadSimple}
      iconColor={downloadIconColor}
      onPress={() => void download()}
      style={[styles.button, downloadButtonStyle]}
      textStyle={[text.textMedium14GrayUtility700, downloadTextStyle]}
    />
  );
}

/**
 * `icon` fills its parent, so the parent's size decides how large the touch area is.
 */
const styles = StyleSheet.create({
  icon: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  button: { flex: 1, backgroundColor: 'transparent' },
  loading: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
