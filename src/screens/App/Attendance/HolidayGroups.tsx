import { StyleSheet, View } from 'react-native';
import type { CalendarHoliday } from '@/data/attendance/CompanyCalendarDetails';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';

const GROUPS = [
  ['locations', drawings.mapMarker],
  ['departments', drawings.department],
  ['business_units', drawings.businessUnit],
] as const;

type Props = {
  groups: CalendarHoliday['group_names'];
  /** Long names are cut, where there is no room for several lines. */
  isCut?: boolean;
};

/** The groups of employees whom a holiday is for. Renders nothing if it is for everybody. */
export function HolidayGroups({ groups, isCut = false }: Props) {
  const shown = GROUPS.flatMap(([group, icon]) => {
    const names = groups?.[group] ?? [];
    return names.length > 0 ? [{ group, icon, text: names.join(', ') }] : [];
  });
  if (shown.length === 0) return null;
  return (
    <View style={styles.row}>
      {shown.map(({ group, icon, text }, index) => (
        <View key={group} style={styles.group}>
          <Picture source={icon} size={14} color={appColors.GRAY500} />
          <Typography
            variant="bodySmall"
            appearance="tertiary"
            numberOfLines={isCut ? 1 : undefined}
            style={styles.text}
          >
            {text}
          </Typography>
          {/* The separator belongs to the item before it, so that it never starts a new line when
              the row wraps. */}
          {shown[index + 1] && [group, shown[index + 1]?.group].includes('departments') ? (
            <View style={styles.separator} />
          ) : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 4 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  separator: {
    width: 4,
    height: 4,
    marginStart: 8,
    borderRadius: 2,
    backgroundColor: appColors.GRAY300,
  },
  text: { flexShrink: 1 },
});
