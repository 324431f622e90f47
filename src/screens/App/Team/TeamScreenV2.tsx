/*
 * Lists a team with a search field above paged rows. The search text is held here and goes into
 * `useTeam`, whose query and members feed the list; the list hands new text back through
 * `setSearch`. A press on a row opens the profile with the member that the row already holds.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useTeam } from '@/data/team/useTeam';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestEmployeeCardSkeleton } from '@/requests/lists/RequestEmployeeCard/RequestEmployeeCardSkeleton';
import { TeamItemV2 } from './TeamItemV2';

/** A manager's team. The manager comes first. */
export default function TeamScreenV2() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { paddingBottom } = useSafeAreaStyles();
  const [search, setSearch] = useState('');
  const { user, query, members, isUserFound } = useTeam(search);
  // The user becomes an extra first row only if `isUserFound` is set. With user 7 and members 3
  // and 5 the rows are 7, 3, 5, otherwise 3, 5. The ids are the row keys, so `members` must not
  // contain the user too. Until `members` exists, `rows` stays undefined and the user isn't shown
  // alone.
  const own = user && isUserFound ? [user] : [];
  return (
    <ScreenLayout topBarLabel={t('label.employees_many')}>
      <View style={[styles.list, query.isPlaceholderData && styles.outdated]}>
        <PagedList
          query={query}
          rows={members && [...own, ...members]}
          getKey={({ id }) => String(id)}
          renderRow={(member) => (
            <TeamItemV2
              item={member}
              isCurrentUser={member.id === user?.id}
              onPress={() => navigation.navigate('ProfileScreen', { userData: member })}
            />
          )}
          placeholder={<RequestEmployeeCardSkeleton />}
          gap={0}
          search={{ value: search, onSearch: setSearch }}
          empty={{
            title: t('no_team_members_found'),
            description: t('label.check_for_typos_or_try_a_different_keyword'),
          }}
          contentContainerStyle={paddingBottom}
        />
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: layoutPadding },
  // While a search loads, the results of the previous search stay.
  outdated: { opacity: 0.7 },
});
