/*
 * Draws a member of the team as a card with a radio button, and a skeleton for the time before the
 * data arrives. The row keeps no selection: it shows `selected` and reports a press through
 * `onSelect`.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { TeamMember } from '@/data/team/TeamMember';
import { Radio } from '@/design-system/Radio/Radio';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { getLocalizedFullName } from '@/utils/personNames';
import { RequestEmployeeCard } from '../../lists/RequestEmployeeCard/RequestEmployeeCard';
import { RequestEmployeeCardSkeleton } from '../../lists/RequestEmployeeCard/RequestEmployeeCardSkeleton';

type Props = { item: TeamMember; selected: boolean; onSelect: () => void };

export function TeamMemberPickerItem({ item, selected, onSelect }: Props) {
  // The row and the radio call the same `onSelect`, so a press on either selects the member.
  // `tabIndex` takes the row out of the keyboard's focus order, which leaves the radio as the one
  // stop. The job title is cleared on a copy; `item` stays as it was.
  return (
    <Pressable tabIndex={-1} onPress={onSelect} style={styles.row}>
      <RequestEmployeeCard
        employee={{ ...item, job_title: undefined }}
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

export const TeamMemberPickerItemSkeleton = () => (
  <RequestEmployeeCardSkeleton size={40}>
    <Skeleton borderRadius="full" style={styles.radio} />
  </RequestEmployeeCardSkeleton>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  card: { flex: 1 },
  radio: { width: 20, height: 20 },
});
