/*
 * Lists the request types that can be filed for the picked person, narrowed by a search text and a
 * section chip. The picked member drives the query, its answer is turned into sections, and the
 * list shows the rows of one section. Member, search and section are the state of this screen;
 * types, sections and rows are derived from them at each render, so they can't get out of step.
 */
import { useDeferredValue, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { ListSearch } from '@/components/lists/PagedList/ListSearch';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { getKindsFor } from '@/data/requests/getKindsFor';
import { useApplicableRequestTypesQuery } from '@/data/requests/requestQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { getPickedMemberFromEmployee, type PickedMember } from '@/data/team/PickedMember';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { CatalogueRow, CatalogueRowPlaceholder } from '@/requests/catalogue/CatalogueRow';
import {
  ALL_SECTION_LABEL_KEY,
  getCatalogueSections,
} from '@/requests/catalogue/getCatalogueSections';
import { RequestForBlock } from '@/requests/catalogue/RequestForBlock';
import { SectionChips } from '@/requests/catalogue/SectionChips';
import { useOpenRequestForm } from '@/requests/catalogue/useOpenRequestForm';

/** The catalogue of requests that the employee can file, for themselves or for a team member. */
export default function RequestsV2CreateScreen() {
  const { t } = useTranslation();
  const { paddingBottom } = useSafeAreaStyles();
  const user = useCurrentUser();
  // The initializer runs once, on mount, so a later change of the user doesn't replace the member
  // picked here.
  const [member, setMember] = useState<PickedMember | undefined>(
    () => user && getPickedMemberFromEmployee(user),
  );
  const [search, setSearch] = useState('');
  // Holds the label key and not the section, because the section objects are built anew at each
  // render.
  const [chosen, setChosen] = useState<string>(ALL_SECTION_LABEL_KEY);
  const query = useApplicableRequestTypesQuery(member?.id);
  const open = useOpenRequestForm(member);

  // The first argument tells whether the request is for someone else: for user 7 it is true with
  // member 12 and false with member 7. Until the answer arrives, the list of types is empty.
  const types = getKindsFor(member?.id !== user?.id, query.data?.data?.request_types ?? []);
  // The deferred search text lets React update the input first and filter the catalogue
  // afterwards.
  const sections = getCatalogueSections(t, types, useDeferredValue(search));
  // Falls back to the first section in the same render, so the list doesn't go blank when the
  // chosen one is gone. Without sections the result is undefined, and `chosen` stays as it is.
  const section = sections.find(({ labelKey }) => labelKey === chosen) ?? sections[0];
  // The chosen section may disappear when the search or the employee changes. Without this, it
  // would be selected again as soon as it reappears.
  if (section && section.labelKey !== chosen) setChosen(section.labelKey);

  // Rows come in two shapes. Those with a `requestType` are keyed by id, or by type if they have
  // no id; the others are keyed by their label.
  return (
    <ScreenLayout topBarLabel={t('label.new_request')}>
      {member && user?.has_team_members ? (
        <RequestForBlock member={member} isMe={member.id === user.id} onChange={setMember} />
      ) : null}
      <ListSearch
        value={search}
        onSearch={setSearch}
        placeholder={t('placeholder.mobile.search')}
        delay={500}
        style={styles.search}
      />
      <SectionChips sections={sections} chosen={section} onChoose={setChosen} />
      <PagedList
        query={query}
        rows={section?.items}
        getKey={(row) => ('requestType' in row ? `${row.id ?? row.requestType}` : row.labelKey)}
        renderRow={(row) => <CatalogueRow row={row} onPress={open} />}
        placeholder={<CatalogueRowPlaceholder />}
        gap={0}
        empty={{
          title: t('empty_state.no_results_found'),
          description: t('label.filter.no_results_found.description'),
        }}
        contentContainerStyle={[styles.rows, paddingBottom]}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: layoutPadding },
  rows: { paddingHorizontal: layoutPadding },
});
