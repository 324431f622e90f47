/*
 * Renders one selectable person in a picker list, and a placeholder of the same layout. The caller
 * owns the selection: the row shows `selected` and reports a press through `onSelect`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { RequestEmployeeCard } from '@/components/RequestEmployeeCard/RequestEmployeeCard';
import type { TeamMember } from '@/data/team/TeamMember';
import { Radio } from '@/design-system/Radio/Radio';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { getLocalizedFullName } from '@/utils/personNames';

type Props = { item: TeamMember; selected: boolean; onSelect: () => void };

/**
 * Row and radio call the same handler, so a press anywhere on the row selects. `tabIndex` -1 takes
 * the row out of the keyboard order, which leaves the radio, labelled with the person's name, as
 * the stop.
 */
export function TeamMemberPickerItem({ item, selected, onSelect }: Props) {
  // With `||`, an empty thumbnail also falls back to the full photo.
  const photo = item.avatar_thumb || item.avatar;
  return (
    <Pressable tabIndex={-1} onPress={onSelect} style={styles.row}>
      <RequestEmployeeCard
        employee={{ ...item, avatar_thumb: photo, job_title: undefined }}
        avatarSize="l"
        containerStyle={styles.card}
      >
        <Radio
          checked={selected}
          accessibilityLabel={getLocalizedFullName(item)}
          onChange={onSelect}
        />
      </RequestEmployeeCard>
    </Pressable>
  );
}

/**
 * Shares the row style with the real item, so spacing stays the same when data arrives.
 */
export const TeamMemberPickerItemSkeleton = () => (
  <View style={styles.row}>
    <Skeleton borderRadius="full" style={styles.avatar} />
    <View style={styles.texts}>
      <Skeleton typographyVariant="titleSmall" width="50%" borderRadius="l" />
      <Skeleton typographyVariant="bodySmall" borderRadius="l" />
    </View>
    <Skeleton borderRadius="full" style={styles.radio} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  card: { flex: 1 },
  avatar: { width: 40, height: 40 },
  texts: { flex: 1, gap: 4 },
  radio: { width: 20, height: 20 },
});
