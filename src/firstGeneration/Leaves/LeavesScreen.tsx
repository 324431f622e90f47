/*
 * Resolves whose leaves to show and lays them out in three tabs. One summary query, obtained here,
 * serves the first two tabs, so they show the same data; the history tab gets the employee's id
 * and entity and runs its own queries.
 */
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { RecordScroll } from '@/components/frames/EmployeeRecordScreen/RecordScroll';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLeavesRecord } from '@/data/leaves/useLeavesRecord';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { TopTabs } from '../widgets/TopTabs/TopTabs';
import { All } from './All';
import { CurrentAndScheduled } from './CurrentAndScheduled';
import { History } from './History';

/** An employee's leave balance, current and scheduled leaves, and history. */
export default function LeavesScreen({ route }: ScreenProps<'LeavesScreen'>) {
  const { t } = useTranslation();
  // The route may come without parameters, and then `undefined` is passed as the user.
  const { id, entity, isReady, summary } = useLeavesRecord(route.params?.user);
  // The tabs are mounted once the record is ready, so they don't start their queries with an
  // unfinished id or entity. Until then `isLoading` is forced to true, whatever the summary query
  // itself reports, so that the scroll view treats the page as loading.
  return (
    <View style={styles.screen}>
      <CustomHeader canGoBack title={t('leaves')} underLine={false} />
      {isReady ? (
        <TopTabs
          // The key resets the history's filters when another employee is opened.
          key={id}
          tabs={[
            { key: 1, title: 'all', component: <All userId={id} summary={summary} /> },
            {
              key: 2,
              title: 'current_and_scheduled',
              component: <CurrentAndScheduled summary={summary} />,
            },
            {
              key: 3,
              title: 'history',
              component: <History userId={id} organizationEntityParams={entity} />,
            },
          ]}
        />
      ) : (
        <RecordScroll query={{ ...summary, isLoading: true }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.BACKGROUND },
});
