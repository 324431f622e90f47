/*
 * Shows the address of one place with either a badge for being in range or the distance to it. The
 * position is read from the geolocation store, so an open list follows the employee.
 */
import { StyleSheet, View } from 'react-native';
import { useGeolocationStore } from '@/data/geolocation/useGeolocationStore';
import { getAddress } from '@/data/punch/getAddress';
import type { PunchLocation } from '@/data/punch/PunchLocation';
import { getMetresToEdge } from '@/data/timeTracker/findNearestLocation';
import { Badge } from '@/design-system/Badge/Badge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import type { Translate } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';

/**
 * Up to 1000 the metres are shown as they are. Above, they are rounded to a tenth of a kilometre:
 * 1234 becomes 12.34, then 12, then 1.2.
 */
const getDistanceText = (metres: number, t: Translate) =>
  metres > 1000 ? `${Math.round(metres / 100) / 10} ${t('units.km')}` : `${metres} ${t('units.m')}`;

type Props = { location: PunchLocation; isInside: boolean };

export function TimeTrackerLocationRow({ location, isInside }: Props) {
  const { t, language } = useTranslation();
  const position = useGeolocationStore((state) => state.position);
  // NaN stands for an unknown distance. It fails the comparison below, so the place isn't shown as
  // in range, whereas 0 would be.
  const metres = position ? getMetresToEdge(location, position) : Number.NaN;
  // The distance is measured to the edge of the place, so zero or less means that the employee has
  // reached it. The caller's flag is enough by itself, even without a position.
  const isInRange = isInside || metres <= 0;
  return (
    <View style={styles.row}>
      <Typography variant="titleSmall" appearance="secondary" style={layoutSharedStyles.flex}>
        {getAddress(location, language)}
      </Typography>
      {isInRange && (
        <Badge
          appearance="success"
          iconLeading={IconEnum.CircleCheck}
          text={t('status.in_range')}
        />
      )}
      {!isInRange && !Number.isNaN(metres) && (
        <Typography variant="bodySmall" appearance="secondary">
          {getDistanceText(metres, t)}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingVertical: 16,
  },
});
