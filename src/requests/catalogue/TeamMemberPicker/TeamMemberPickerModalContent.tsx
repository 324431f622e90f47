/*
 * Lets the user search the team, mark one member and confirm with the button at the bottom. A tap
 * on a row only changes local state; `onSelect` runs when the button is pressed. The search text
 * is part of the query, so a new text asks for new pages while the old rows stay visible.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaKeyboardFooter } from '@/components/frames/KeyboardFooter/SafeAreaKeyboardFooter';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { SheetCross } from '@/components/sheets/TitledSheet/SheetCross';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { getTeamRows } from '@/data/team/getTeamRows';
import type { TeamMember } from '@/data/team/TeamMember';
import { useTeamMembersInfiniteQuery } from '@/data/team/teamMembersQuery';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { TeamMemberPickerItem, TeamMemberPickerItemSkeleton } from './TeamMemberPickerItem';

/** Rows of the previous search are dimmed while the next one loads. */
const FADE = { transitionProperty: 'opacity', transitionDuration: 300 } as const;

type Props = {
  currentId?: number;
  onClose: () => void;
  onSelect: (member: TeamMember) => void;
};

export function TeamMemberPickerModalContent({ currentId, onClose, onSelect }: Props) {
  const { t } = useTranslation();
  const user = useCurrentUser();
  // The member tapped in this sheet, not yet reported to the parent. It is kept apart from the
  // rows, so it survives a search that no longer lists the member, and the button still confirms
  // it.
  const [pending, setPending] = useState<TeamMember>();
  const [search, setSearch] = useState('');
  // Without a user the query is disabled, and the 0 only fills the parameter. `keepPreviousData`
  // keeps the last result while another search loads; `isPlaceholderData` is true for that time
  // and dims the rows.
  const query = useTeamMembersInfiniteQuery(user?.id ?? 0, search, {
    enabled: !!user,
    placeholderData: keepPreviousData,
  });
  // Joins the loaded pages into one list; a page without members adds nothing. Before the first
  // result this is undefined, not empty, and `rows` passes that on, so "not loaded yet" differs
  // from "nothing found".
  const members = query.data?.pages.flatMap(({ team_members }) => team_members ?? []);
  // A tap wins over the member who was chosen before. With `currentId` 7 the radio of 7 is
  // checked; after a tap on 9 only 9 is. The button looks at `pending` alone, so it stays disabled
  // until a row is tapped, even though 7 is marked.
  const selectedId = pending?.id ?? currentId;
  return (
    <View style={styles.content}>
      <View style={styles.title}>
        <Typography variant="titleMedium" style={styles.text}>
          {t('select_team_member')}
        </Typography>
        <SheetCross onPress={onClose} />
      </View>
      <View style={styles.list}>
        <PagedList
          query={query}
          rows={members && getTeamRows(user, members, search)}
          getKey={({ id }) => String(id)}
          renderRow={(member) => (
            <Animated.View style={[FADE, { opacity: query.isPlaceholderData ? 0.7 : 1 }]}>
              <TeamMemberPickerItem
                item={member}
                selected={member.id === selectedId}
                onSelect={() => setPending(member)}
              />
            </Animated.View>
          )}
          placeholder={<TeamMemberPickerItemSkeleton />}
          placeholderCount={14}
          gap={0}
          search={{
            value: search,
            onSearch: setSearch,
            delay: 500,
            placeholder: t('placeholder.search'),
          }}
          empty={{
            title: t('empty_state.no_results_found'),
            description: t('label.filter.no_results_found.description'),
          }}
        />
      </View>
      <SafeAreaKeyboardFooter>
        <Button
          text={t('label.select')}
          disabled={!pending}
          onPress={() => pending && onSelect(pending)}
        />
      </SafeAreaKeyboardFooter>
    </View>
  );
}

/**
 * `content` fills the sheet and `list` takes what the title and the footer leave, which keeps the
 * button at the bottom.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: layoutPadding },
  text: { flex: 1 },
  list: { flex: 1, paddingHorizontal: layoutPadding },
});
