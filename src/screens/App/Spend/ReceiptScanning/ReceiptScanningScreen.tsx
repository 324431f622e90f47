/*
 * Takes a photo of a receipt and hands it to `scan`, which uploads it and opens the claim's form.
 * The camera reports through callbacks whether it can be used, and `state` then selects the
 * controls: a shutter button while there is a camera, a gallery button when there is none. Both
 * buttons give `scan` a function that returns a photo, so the steps after that are the same. While
 * `isTaking` is true, both are disabled and a progress message lies over the frame.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding, UXTapZone8 } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { Camera } from '@/platform/camera';
import type { CameraRef } from '@/platform/camera/contract';
import { pickers } from '@/platform/pickers';
import { Pressable } from '@/platform/pressable';
import { useReceiptScan } from './useReceiptScan';

/**
 * Only the first picked photo is used. If none was picked, the result is undefined, and `scan`
 * ends without an upload.
 */
const pickPhoto = async () => (await pickers.pickPhotos())[0];

/** The camera for receipts, from which the service creates claims. */
export default function ReceiptScanningScreen() {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  // A screen can stay mounted while another one covers it, so the camera is active only while this
  // one has the focus.
  const isFocused = useIsFocused();
  // Empty until the camera is mounted, and again once it is replaced by the icon.
  const camera = useRef<CameraRef>(null);
  // Changed only by the camera's callbacks. `unavailable` removes the camera, and with it those
  // callbacks, so this state lasts until the screen is mounted anew.
  const [state, setState] = useState<'starting' | 'ready' | 'unavailable'>('starting');
  const [isTorchOn, setIsTorchOn] = useState(false);
  // `isTaking` covers the whole run, from the press to the end of the upload, and not just the
  // moment of the photo.
  const { scan, isTaking } = useReceiptScan();
  // The optional call gives undefined when no camera is mounted, which `scan` treats like a
  // cancelled pick.
  const takePhoto = async () => camera.current?.takePhoto();

  return (
    <View style={[styles.screen, { paddingTop: top + 8, paddingBottom: bottom + 16 }]}>
      <View style={styles.header}>
        <HeaderButton
          icon={IconEnum.BoltLightning}
          label={t('screen_reader.torch')}
          isOn={isTorchOn}
          isDisabled={state !== 'ready'}
          onPress={() => setIsTorchOn(!isTorchOn)}
        />
        <Typography variant="titleMedium" align="center" appearance={null} style={styles.title}>
          {t('spend.label.capture_expense_receipt')}
        </Typography>
        <HeaderButton icon={IconEnum.Xmark} label={t('label.close')} onPress={navigation.goBack} />
      </View>
      <View style={styles.frame}>
        {state === 'unavailable' ? (
          !isTaking && (
            <Icon icon={IconEnum.Camera} size={10} appearance={null} style={styles.white} />
          )
        ) : (
          <Camera
            ref={camera}
            isActive={isFocused}
            isTorchOn={isTorchOn}
            onReady={() => setState('ready')}
            onUnavailable={() => setState('unavailable')}
          />
        )}
        {isTaking ? <Processing /> : null}
      </View>
      <Typography align="center" appearance={null} style={[styles.white, styles.hint]}>
        {t('spend.description.receipt_in_frame_instruction')}
      </Typography>
      {state === 'unavailable' ? (
        <Button
          variant="secondary"
          text={t('from_gallery')}
          disabled={isTaking}
          onPress={() => void scan(pickPhoto)}
        />
      ) : (
        <Pressable
          role="button"
          aria-label={t('take_photo')}
          disabled={isTaking || state !== 'ready'}
          onPress={() => void scan(takePhoto)}
          style={({ pressed }) => [styles.shutter, pressed && styles.pressed]}
        >
          <View style={styles.shutterFace} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * Props shared by the torch button, which is a toggle, and the close button, which isn't.
 */
type HeaderButtonProps = {
  icon: string;
  label: string;
  /**
   * Left undefined for a button that is no toggle, so that `aria-pressed` isn't set and screen
   * readers don't announce an on or off state.
   */
  isOn?: boolean;
  isDisabled?: boolean;
  onPress: () => void;
};

/**
 * The icon has no visible text, so `label` is what a screen reader says. The `hitSlop` extends the
 * area that reacts to a press beyond the 40 by 40 button, and a disabled button is dimmed in the
 * same way as a pressed one.
 */
const HeaderButton = ({ icon, label, isOn, isDisabled, onPress }: HeaderButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-pressed={isOn}
    disabled={isDisabled}
    hitSlop={UXTapZone8}
    onPress={onPress}
    style={({ pressed }) => [styles.headerButton, (pressed || isDisabled) && styles.pressed]}
  >
    <Icon icon={icon} size={6} appearance={null} style={isOn ? styles.lit : styles.white} />
  </Pressable>
);

/**
 * The `status` role lets screen readers announce the text when it appears, without moving the
 * focus. The half-transparent background keeps the white text legible over the camera's picture.
 */
function Processing() {
  const { t } = useTranslation();
  return (
    <View role="status" style={styles.processing}>
      <ActivityIndicator size="large" color={appColors.WHITE} />
      <Typography align="center" appearance={null} style={styles.white}>
        {t('spend.communication.processing_your_request')}
      </Typography>
    </View>
  );
}

/**
 * The shutter is a ring around a disc. Of its 72 points, border and padding take 4 each on both
 * sides, which leaves 72 - 16 = 56 for the face. The radii, 36 and 32, are at least half of those
 * sizes, so both shapes are round. If one size changes, the others have to follow. In `frame`,
 * `overflow` clips the camera's picture to the rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', gap: 16, backgroundColor: appColors.BLACK },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingHorizontal: layoutPadding,
  },
  headerButton: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, color: appColors.WHITE },
  white: { color: appColors.WHITE },
  hint: { paddingHorizontal: layoutPadding },
  lit: { color: appColors.WARNING },
  pressed: { opacity: 0.5 },
  frame: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: layoutPadding,
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: appColors.BLACKISH,
  },
  processing: {
    padding: 24,
    gap: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  shutter: {
    width: 72,
    height: 72,
    padding: 4,
    borderWidth: 4,
    borderRadius: 36,
    borderColor: appColors.WHITE,
  },
  shutterFace: { flex: 1, borderRadius: 32, backgroundColor: appColors.WHITE },
});
