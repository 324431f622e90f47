/*
 * Lists the employees by whom records can be filtered, each with a checkbox for their id in the
 * draft's `submitterIds`. People are loaded once as a query and narrowed here by the search text,
 * so typing changes the rows without changing the arguments of the request. It draws its own
 * PagedList instead of using FilterSections, and passes the query along with the narrowed rows.
 */
import { StyleSheet } from 'react-native';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { useAllEmployeeData } from '@/data/spend/referenceReads';
import { NOTHING } from '@/data/spend/spendTexts';
import { Checkbox } from '@/design-system/Checkbox/Checkbox';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { toggleValue } from '@/utils/collections';
import { matchesFilterQuery } from '@/utils/findText';
import { PickerRow, PickerRowSkeleton } from '../PickerRow';
import { pickerListStyles } from '../pickerListStyles';
import type { FilterBodyProps } from './FilterBodyProps';
import { SpendFilterSearchLabel } from './SpendFilterSearchLabel';

/**
 * A chosen person whom the search hides stays chosen, because the search narrows only the rows and
 * never the draft.
 */
export function SubmitterFilters({ draft, change, search }: FilterBodyProps) {
  const { t } = useTranslation();
  const query = useAllEmployeeData(true);
  // Stays undefined until there is data, which keeps "not loaded yet" apart from an empty array,
  // where nobody matches. The search also looks at `name`, which isn't displayed, so a row can
  // appear without any highlighted text. The placeholder for a missing job title isn't searched,
  // since the comparison uses the raw field.
  const people = query.data?.filter(({ name_i18n, name, job_title_i18n }) =>
    matchesFilterQuery(search, name_i18n, name, job_title_i18n),
  );
  return (
    <>
      <Typography variant="titleMedium" style={styles.title}>
        {t('spend.label.submitted_by')}
      </Typography>
      <PagedList
        query={query}
        rows={people}
        getKey={({ id }) => String(id)}
        renderRow={({ id, name_i18n = '', job_title_i18n }) => {
          // Shared by the row and its checkbox, so pressing either one toggles the same id in the
          // same way.
          const press = () => change({ submitterIds: toggleValue(draft.submitterIds, id) });
          return (
            <PickerRow
              title={
                <SpendFilterSearchLabel
                  text={name_i18n}
                  search={search}
                  variant={null}
                  appearance={null}
                />
              }
              detail={
                <SpendFilterSearchLabel
                  text={job_title_i18n || NOTHING}
                  search={search}
                  variant={null}
                  appearance={null}
                />
              }
              onPress={press}
            >
              <Checkbox
                checked={Boolean(draft.submitterIds?.includes(id))}
                accessibilityLabel={name_i18n}
                onChange={press}
              />
            </PickerRow>
          );
        }}
        placeholder={<PickerRowSkeleton />}
        empty={{
          title: t('spend.empty_state.no_results_found'),
          description: t('spend.label.filter.no_results_found.description'),
        }}
        gap={0}
        contentContainerStyle={pickerListStyles.content}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 16, marginBottom: 4, marginHorizontal: layoutPadding },
});
