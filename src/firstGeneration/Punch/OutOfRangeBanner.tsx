/*
 * Draws a warning row with an icon, an explanation and a close button. It keeps no state: the
 * parent decides whether it is rendered.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/** Explains what it means that the device is at no permitted place. */
export function OutOfRangeBanner({ onClose }: { onClose: () => void }) {
  // Pressing the cross only calls `onClose`. Unless the parent then stops rendering the banner, it
  // stays where it is.
  const { t } = useTranslation();
  return (
    <View style={styles.banner}>
      <Icon
        icon={IconEnum.TriangleExclamation}
        size={5}
        appearance={null}
        style={{ color: appColors.DarkYellow }}
      />
      <Typography style={layoutSharedStyles.flex}>{t('toast.out_of_range.description')}</Typography>
      <Button
        variant="tertiary"
        size="s"
        iconLeading={IconEnum.Xmark}
        accessibilityLabel={t('label.close')}
        onPress={onClose}
      />
    </View>
  );
}

/**
 * `borderStartWidth` overrides `borderWidth` on the leading edge, which gives a 4 wide bar there
 * and 1 elsewhere. As a start value it moves to the right side in right-to-left layouts.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderStartWidth: 4,
    borderRadius: 8,
    borderColor: appColors.ORANGE_WARNING,
  },
});
