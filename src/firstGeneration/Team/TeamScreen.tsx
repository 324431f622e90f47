/*
 * Shows a searchable, paged list of team members below a fixed row for the user. Typing changes
 * only the text of the field; submitting copies it to `search`, which goes to `useTeam` and to the
 * list as its filter. The user's row is rendered outside the list, so it neither scrolls away nor
 * depends on the results. The screen works both as a tab and as a pushed screen, and adapts its
 * header and scrolling to that.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { useIsTab } from '@/core/navigation/useIsTab';
import { useTeam } from '@/data/team/useTeam';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestEmployeeCardSkeleton } from '@/requests/lists/RequestEmployeeCard/RequestEmployeeCardSkeleton';
import { aboveFloatingAction } from '../widgets/aboveFloatingAction';
import { floatingActionScroll } from '../widgets/FloatingAction/useFloatingActionStore';
import { SearchView } from '../widgets/SearchView/SearchView';
import { TeamItem } from './TeamItem';

/** A manager's team. The manager comes first, whatever is searched for. */
export default function TeamScreen() {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const isTab = useIsTab();
  // Kept apart from `search`, so that typing doesn't change the query with each letter.
  const [text, setText] = useState('');
  const [search, setSearch] = useState('');
  const { user, query, members } = useTeam(search);
  // Both values have to be reset. With only the text cleared, the list would stay filtered by the
  // previous search.
  const clear = () => {
    setText('');
    setSearch('');
  };
  // As a tab, the screen has no back button, and its list reports scrolling to the floating action
  // and gets the matching content style.
  return (
    <View style={[styles.screen, { backgroundColor: theme.WHITE }]}>
      <CustomHeader title={t('label.team')} canGoBack={!isTab} />
      <View style={styles.content}>
        <SearchView
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => setSearch(text)}
          onSearchClear={clear}
        />
        {user && <TeamItem item={user} isCurrentUser />}
        <View style={[styles.list, query.isPlaceholderData && styles.outdated]}>
          <PagedList
            query={query}
            rows={members}
            getKey={({ id }) => String(id)}
            renderRow={(member) => <TeamItem item={member} />}
            placeholder={<RequestEmployeeCardSkeleton />}
            gap={0}
            filters={search}
            empty={{ title: t('no_team_members_found'), icon: IconEnum.UserGroupDuotone }}
            onScroll={isTab ? floatingActionScroll.onScroll : undefined}
            contentContainerStyle={isTab && aboveFloatingAction}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flex: 1, paddingHorizontal: layoutPadding, paddingTop: 12 },
  list: { flex: 1 },
  // While a search loads, the results of the previous search stay.
  outdated: { opacity: 0.7 },
});
