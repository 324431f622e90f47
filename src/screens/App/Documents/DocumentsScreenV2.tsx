import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RecordTopBar } from '@/components/frames/EmployeeRecordScreen/RecordTopBar';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { SegmentedTabs } from '@/design-system/SegmentedTabs/SegmentedTabs';
import type { Translate } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { CompanyDocuments } from './CompanyDocuments';
import { EmployeeDocuments } from './EmployeeDocuments';

type TabId = 'Employee' | 'Company';

const getDocumentTabs = (t: Translate): { id: TabId; label: string }[] => [
  { id: 'Employee', label: t('label.employee') },
  { id: 'Company', label: t('label.company') },
];

/** An employee's papers, and what the company gives them to read. */
export default function DocumentsScreenV2({ route }: ScreenProps<'DocumentsScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  const user = route.params?.user ?? signedIn;
  usePageView('DocumentsScreen', getPath.DocumentsScreen, user?.id);
  const [tab, setTab] = useState<TabId>('Employee');
  return (
    <ScreenLayout topBarElement={<RecordTopBar title={t('documents')} />}>
      <SegmentedTabs
        tabs={getDocumentTabs(t)}
        activeTabId={tab}
        onChange={setTab}
        style={styles.tabs}
      />
      {user && tab === 'Employee' && <EmployeeDocuments user={user} />}
      {user && tab === 'Company' && <CompanyDocuments userId={user.id ?? 0} />}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ tabs: { marginHorizontal: layoutPadding, marginVertical: 4 } });
