/*
 * Shows the reason of the latest correction in a yellow box, below a fixed heading. `RequestForm`
 * puts it above the fields while a request waits for correction.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  /** The request's corrections, the newest last. */
  requestData: readonly { reason?: string }[];
  style?: StyleProp<ViewStyle>;
};

/** Says why a request came back. */
export function RequestCorrectionBanner({ requestData, style }: Props) {
  const { t } = useTranslation();
  // Of two corrections only the second is shown, so the caller must keep the newest at the end.
  const newest = requestData.at(-1);
  // An empty list draws no box. A correction without a `reason` still draws the box and its
  // heading, with no text below.
  if (!newest) return null;
  return (
    <View role="note" style={[styles.box, style]}>
      <Icon icon={IconEnum.TriangleExclamation} style={styles.icon} />
      <View style={styles.texts}>
        <Typography variant="labelMedium">{t('returned_for_correction_reason')}</Typography>
        <Typography variant="bodySmall" appearance="secondary">
          {newest.reason}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: appColors.Yellow500,
    backgroundColor: appColors.Yellow25,
  },
  icon: { color: appColors.Yellow800 },
  texts: { flex: 1, gap: 4 },
});
