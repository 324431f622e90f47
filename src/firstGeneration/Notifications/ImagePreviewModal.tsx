/*
 * Shows a notification's attachment over the whole screen, between a bar with the title and age
 * and a bar with the download button. Visibility belongs to the parent: the close button, the back
 * button and leaving the screen just call `onClose`, and the parent must then set `isVisible` to
 * false. A download is reported separately through `onDownload`, so the parent can react to it
 * differently.
 */
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackHandler } from '@/components/sheets/useBackHandler';
import { useScreenLeave } from '@/core/navigation/useScreenLeave';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { Image } from '@/design-system/Image/Image';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { BOTTOM_NAVIGATION_SPACING } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { ToastViewport } from '@/design-system/Toast/ToastViewport';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { AttachmentDownloadView } from '../widgets/AttachmentDownloadView/AttachmentDownloadView';
import { useAge } from '../widgets/useAge';

/**
 * The notification is required even while the preview is hidden, because the hooks and texts below
 * read it on each render.
 */
type Props = {
  isVisible: boolean;
  notification: InboxNotification;
  /**
   * Can be reached by more than one route for a single closing, so it should be harmless to call
   * twice.
   */
  onClose: () => void;
  /** Called once the file has been downloaded. */
  onDownload: () => void;
};

/** The picture attached to a notification, in full screen. */
export function ImagePreviewModal({ isVisible, notification, onClose, onDownload }: Props) {
  const { t } = useTranslation();
  // Visibility is passed to this hook and the next one so that they concern an open preview; the
  // component stays mounted while it is hidden.
  useScreenLeave(onClose, isVisible);
  // Returning true marks the press as handled, so it does not also move back in the navigation
  // behind the preview.
  useBackHandler(() => {
    onClose();
    return true;
  }, isVisible);
  // The modal is drawn beneath a translucent status bar, so the bars add the insets themselves.
  // With a top inset of 24 the upper bar gets a padding of 24 + 16 = 40, which keeps the title
  // clear of the clock.
  const { top, bottom } = useSafeAreaInsets();
  const text = TextStyles(useAppContext().theme);
  // A notification may have no attachment. The picture then gets an empty address and label, and
  // the download view gets undefined values.
  const { attachment, title, created_at } = notification;
  const age = useAge(created_at);
  // A native modal lies above the rest of the app, so a toast drawn outside would be hidden behind
  // it. That is why the modal has its own `ToastViewport`, placed last so that it lies over the
  // picture.
  return (
    <Modal visible={isVisible} animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <View style={styles.screen}>
        <View style={[styles.top, { paddingTop: top + 16 }]}>
          <View style={styles.texts}>
            <CustomText text={title} numberOfLines={2} style={text.textSemiBold16White} />
            <CustomText text={age} style={text.textRegular12White} />
          </View>
          <Pressable
            role="button"
            aria-label={t('label.close')}
            onPress={onClose}
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
          >
            <IconCreator Icon={drawings.close} size={18} color={appColors.WHITE} />
          </Pressable>
        </View>
        <Image
          source={{ uri: attachment?.url ?? '' }}
          accessibilityLabel={attachment?.name ?? ''}
          resizeMode="contain"
          containerStyle={styles.frame}
          style={styles.picture}
        />
        <View style={[styles.bottom, { paddingBottom: bottom + BOTTOM_NAVIGATION_SPACING }]}>
          <AttachmentDownloadView
            name={attachment?.name}
            url={attachment?.url}
            showDownloadButtonOnly
            onDownload={onDownload}
            downloadButtonStyle={styles.download}
            downloadTextStyle={text.textMedium14White}
            downloadIconColor={appColors.UtilityGray50}
          />
        </View>
      </View>
      <ToastViewport />
    </Modal>
  );
}

/**
 * `frame` takes the height left between the two bars and `picture` fills it. Together with the
 * "contain" mode, the whole image is visible whatever its proportions. The `paddingBottom` set
 * inline replaces the lower side of the 12 in `bottom`.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.AnnouncementModalBackground },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingBottom: 12,
    backgroundColor: appColors.Brand900,
  },
  texts: { flex: 1 },
  close: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: appColors.white20,
  },
  pressed: { opacity: 0.5 },
  frame: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  bottom: { flexDirection: 'row', padding: 12, backgroundColor: appColors.Brand900 },
  download: { backgroundColor: appColors.WHITE10 },
});
