import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import type { RangeStatus } from '../data/punch/useRangeStatus';

const LOOKS = {
  fetching: {
    text: 'status.finding_your_location',
    icon: IconEnum.MagnifyingGlass,
    color: appColors.PRIMARY_COLOR2,
    backgroundColor: appColors.LIGHT_GRAY_3,
    borderColor: appColors.TERTIARY,
  },
  inRange: {
    text: 'status.in_range',
    icon: IconEnum.Check,
    color: appColors.Success700,
    backgroundColor: appColors.LightGreen,
    borderColor: appColors.Success700,
  },
  outOfRange: {
    text: 'status.out_of_range',
    icon: IconEnum.TriangleExclamation,
    color: appColors.BLACK,
    backgroundColor: appColors.YELLOW_WARNING,
    borderColor: appColors.DarkYellow,
  },
} as const satisfies Record<RangeStatus, object>;

/** Shows whether the device is at a permitted place. */
export function RangeBadge({ status }: { status: RangeStatus }) {
  const { t } = useTranslation();
  const { text, icon, color, backgroundColor, borderColor } = LOOKS[status];
  return (
    <View style={[styles.badge, { backgroundColor, borderColor }]}>
      <Icon icon={icon} size={3} appearance={null} style={{ color }} />
      <Typography variant="bodySmall" appearance={null} numberOfLines={1} style={{ color }}>
        {t(text)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 400,
  },
});
