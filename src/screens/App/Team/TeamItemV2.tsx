/*
 * Turns a team member into the employee shape that the shared request card draws, and makes the
 * card pressable. The badge and the chevron are passed to the card as children, while the wrapper
 * handles the press, so the caller decides what a press opens.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { TeamMember } from '@/data/team/TeamMember';
import { Badge } from '@/design-system/Badge/Badge';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestEmployeeCard } from '@/requests/lists/RequestEmployeeCard/RequestEmployeeCard';
import { getUsualName } from '@/utils/personNames';

type Props = { item: TeamMember; isCurrentUser: boolean; onPress: () => void };

export function TeamItemV2({ item, isCurrentUser, onPress }: Props) {
  const { t } = useTranslation();
  // The spread comes first so that the fields after it win. `||` also skips an empty
  // `job_title_i18n`, so the name inside `job_title` is used then.
  const employee = {
    ...item,
    full_name_i18n: getUsualName(item),
    job_title_i18n: item.job_title_i18n || item.job_title?.name_i18n,
    // Left out, because the card would show the id of an employee without a code.
    id: undefined,
    job_title: undefined,
  };
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <RequestEmployeeCard employee={employee} containerStyle={styles.row}>
        {isCurrentUser && <Badge variant="secondary" text={t('you')} />}
        <Icon icon={IconEnum.ChevronRight} size={4} appearance="tertiary" flipForRTL />
      </RequestEmployeeCard>
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: 8 }, pressed: { opacity: 0.7 } });
