/*
 * Shows a marker with the name of the place or an out-of-range notice, and for some punches a
 * button that unfolds a map. The text comes first: without one, neither the row nor the map is
 * rendered. The state of the map has three values, so that PunchMapFrame is mounted only on demand
 * and then kept.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { drawings } from '@/design-system/images/drawings';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { getPunchMap } from './getPunchMap';
import { PunchMapFrame } from './PunchMapFrame';

/** The place of a punch, with a map if the phone sent its position. */
export function PunchPlace({ punch }: { punch: AttendanceLog }) {
  const { t } = useTranslation();
  // Undefined until the map is first opened. Afterwards the map stays mounted and is only hidden.
  const [isMapOpen, setIsMapOpen] = useState<boolean>();
  const { location, reporting_method } = punch;
  // Without a location, or without this flag, the punch counts as not outside.
  const isOutside = location?.is_out_of_geo_location ?? false;
  // The notice takes precedence over the name, which is not shown for a punch out of range even if
  // it was sent.
  const text = isOutside ? t('out_of_range') : location?.name;
  if (!text) return null;
  // Only a punch reported by a method that contains "geofencing" gets a map. Without a map the
  // button is left out too.
  const map = reporting_method?.includes('geofencing') ? getPunchMap(location) : undefined;
  // The first press turns undefined into true and mounts the map; later presses switch between
  // false and true. Hiding it by style keeps the state of PunchMapFrame, so opening it again
  // doesn't repeat the test of the map service.
  return (
    <>
      <View style={styles.row}>
        <Picture
          source={drawings.mapMarker}
          size={18}
          color={isOutside ? appColors.RED : appColors.GRAY400}
        />
        <Typography
          appearance={isOutside ? null : 'tertiary'}
          style={[styles.name, isOutside && styles.outside]}
        >
          {text}
        </Typography>
        {map ? (
          <Pressable
            role="button"
            aria-expanded={isMapOpen ?? false}
            hitSlop={UXTapZone}
            onPress={() => setIsMapOpen(!isMapOpen)}
            style={styles.row}
          >
            <Typography variant="labelMedium">{t('show_map')}</Typography>
            <Picture source={images.punchDownArrow} size={16} style={isMapOpen && styles.turned} />
          </Pressable>
        ) : null}
      </View>
      {map && isMapOpen !== undefined ? (
        <View style={[styles.map, !isMapOpen && styles.hidden]}>
          <PunchMapFrame map={map} title={text} />
        </View>
      ) : null}
    </>
  );
}

/**
 * The map needs a fixed height because the layer that PunchMapFrame puts on top is positioned
 * absolutely and adds no height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1 },
  outside: { color: appColors.RED },
  hidden: { display: 'none' },
  turned: { transform: [{ rotate: '180deg' }] },
  map: { height: 200, borderRadius: 12, overflow: 'hidden', backgroundColor: appColors.GRAY100 },
});
