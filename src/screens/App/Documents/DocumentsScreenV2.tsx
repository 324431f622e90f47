/*
 * Switches between two tabs that draw on a single documents record. The employee tab stacks two
 * sections whose loading states are coordinated, and the company tab shows one list. The record is
 * requested here, above the tabs, so changing tabs keeps the same record, and pulling to refresh
 * calls its one `refresh` whichever tab is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RecordScroll } from '@/components/frames/EmployeeRecordScreen/RecordScroll';
import { RecordTopBar } from '@/components/frames/EmployeeRecordScreen/RecordTopBar';
import { showInOrder } from '@/components/frames/EmployeeRecordScreen/showInOrder';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useDocumentsRecord } from '@/data/documents/useDocumentsRecord';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { SegmentedTabs } from '@/design-system/SegmentedTabs/SegmentedTabs';
import { useTranslation } from '@/i18n/useTranslation';
import { CompanyDocuments } from './CompanyDocuments';
import { DocumentSection } from './DocumentSection';
import { type DocumentTabId, getDocumentTabs } from './getDocumentTabs';

/** An employee's own documents, and the documents that the company shares with them. */
export default function DocumentsScreenV2({ route }: ScreenProps<'DocumentsScreen'>) {
  const { t } = useTranslation();
  const record = useDocumentsRecord(route.params?.user);
  const { identityPapers, employeeDocuments } = record;
  // The results match the order of the array, which is also the order of the sections on the
  // screen. Each result must go to the section of its own group; swapping two entries would show
  // the wrong loading state.
  const [identityPart, employeePart] = showInOrder([
    identityPapers.query,
    employeeDocuments.query,
  ] as const);
  const [tab, setTab] = useState<DocumentTabId>('Employee');
  // The scroll view gets a fixed state without loading or error, so that it does not hide a group
  // that is ready because of another one that is not. Its `key` changes with the tab, which mounts
  // a new scroll view, so the position of one tab is not carried over to the other.
  return (
    <ScreenLayout topBarElement={<RecordTopBar title={t('documents')} />}>
      <SegmentedTabs
        tabs={getDocumentTabs(t)}
        activeTabId={tab}
        onChange={setTab}
        style={styles.tabs}
      />
      {/* Each group shows its own loading and error state. */}
      <RecordScroll key={tab} query={{ isLoading: false, error: null, refetch: record.refresh }}>
        {tab === 'Employee' ? (
          <>
            <DocumentSection group={identityPapers} query={identityPart} />
            <DocumentSection group={employeeDocuments} query={employeePart} />
          </>
        ) : (
          <CompanyDocuments group={record.companyDocuments} />
        )}
      </RecordScroll>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ tabs: { marginHorizontal: layoutPadding, marginVertical: 4 } });
