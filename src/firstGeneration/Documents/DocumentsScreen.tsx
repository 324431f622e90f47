/*
 * Loads three groups of documents for the user in the route and draws a section for each. The
 * groups' queries go through showInOrder together, and each section gets its own result from
 * there. The frame around them is told that nothing is loading or failed, and gets the shared
 * refresh as its refetch.
 */
import { showInOrder } from '@/components/frames/EmployeeRecordScreen/showInOrder';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useDocumentsRecord } from '@/data/documents/useDocumentsRecord';
import { useTranslation } from '@/i18n/useTranslation';
import { FirstGenerationRecordScreen } from '../widgets/FirstGenerationRecordScreen/FirstGenerationRecordScreen';
import { DocumentGroupSection } from './DocumentGroupSection';

/** An employee's own documents, and the documents that the company shares with them. */
export default function DocumentsScreen({ route }: ScreenProps<'DocumentsScreen'>) {
  const { t } = useTranslation();
  // The route may come without params, in which case the user is undefined.
  const { identityPapers, employeeDocuments, companyDocuments, refresh } = useDocumentsRecord(
    route.params?.user,
  );
  // This order is the order on screen. It also pairs each group with its entry in parts, which is
  // looked up by index.
  const groups = [identityPapers, employeeDocuments, companyDocuments];
  const parts = showInOrder(groups.map(({ query }) => query));
  return (
    <FirstGenerationRecordScreen
      title={t('documents')}
      // Each group shows its own loading and error state.
      query={{ isLoading: false, error: null, refetch: refresh }}
    >
      {groups.map((group, index) => (
        <DocumentGroupSection key={group.title} group={group} query={parts[index]} />
      ))}
    </FirstGenerationRecordScreen>
  );
}
