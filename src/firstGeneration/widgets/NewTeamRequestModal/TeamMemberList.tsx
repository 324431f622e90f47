/*
 * Lists the employee's team page by page, with a search field above it. Submitting the field
 * changes the search term, which goes into the query, and the loaded pages are joined into one
 * array of rows. A press on a row hands the whole member to the parent, and no selection is kept
 * here.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { TeamMember } from '@/data/team/TeamMember';
import { useTeamMembersInfiniteQuery } from '@/data/team/teamMembersQuery';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { getLocalizedFullName } from '@/utils/personNames';
import { SearchView } from '../SearchView/SearchView';
import { UserInfoView } from '../UserInfoView/UserInfoView';

type Props = { onSelectMember: (member: TeamMember) => void };

/** The team without the signed-in employee. The service does the searching. */
export function TeamMemberList({ onSelectMember }: Props) {
  const { t } = useTranslation();
  const user = useCurrentUser();
  // Follows each keystroke, whereas `search` changes only when the field is submitted or cleared.
  // Typing "Sara" therefore changes this value four times but starts one search.
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useState('');
  // The 0 only satisfies the parameter: without a user the query is disabled.
  const query = useTeamMembersInfiniteQuery(user?.id ?? 0, search, { enabled: !!user });
  // Undefined until the first page is there, which differs from an empty array. A page without
  // `team_members` adds nothing. For user 5, the pages [5, 8] and [11] give the rows 8 and 11, so
  // a page can yield fewer rows than it holds.
  const members = query.data?.pages
    .flatMap(({ team_members }) => team_members ?? [])
    .filter(({ id }) => id !== user?.id);

  return (
    <View style={styles.list}>
      <SearchView
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={() => setSearch(typed)}
        onSearchClear={() => {
          // Both values have to be reset. With only this one, the field would be empty above the
          // results of the old search.
          setTyped('');
          setSearch('');
        }}
      />
      <PagedList
        query={query}
        rows={members}
        filters={search}
        getKey={({ id }) => String(id)}
        renderRow={(member) => (
          <Pressable
            role="button"
            onPress={() => onSelectMember(member)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <UserInfoView
              hideRightSection
              employee={{
                avatar_thumb: member.avatar_thumb,
                name: getLocalizedFullName(member),
                job_title: member.job_title_i18n,
                code: member.code,
              }}
            />
          </Pressable>
        )}
        placeholder={<Skeleton borderRadius="m" style={styles.awaited} />}
        gap={0}
        empty={{ title: t('no_team_members_found'), icon: IconEnum.UserGroupDuotone }}
      />
    </View>
  );
}

/**
 * The rows bring their own padding and border, hence the gap of 0 in the list. A placeholder takes
 * up 60 in height: 48 and a margin of 6 on either side.
 */
const styles = StyleSheet.create({
  list: { flex: 1, gap: 12, paddingHorizontal: 16, paddingTop: 12 },
  row: { paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: appColors.BORDER },
  awaited: { height: 48, marginVertical: 6 },
  pressed: { opacity: 0.6 },
});
