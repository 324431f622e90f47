import { showInOrder } from '@/components/frames/EmployeeRecordScreen/showInOrder';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useDocumentsRecord } from '@/data/documents/useDocumentsRecord';
import { useTranslation } from '@/i18n/useTranslation';
import { FirstGenerationRecordScreen } from '../widgets/FirstGenerationRecordScreen/FirstGenerationRecordScreen';
import { DocumentGroupSection } from './DocumentGroupSection';

/** An employee's papers, and what the company gives them to read. */
export default function DocumentsScreen({ route }: ScreenProps<'DocumentsScreen'>) {
  const { t } = useTranslation();
  const { identityPapers, employeeDocuments, companyDocuments, refresh } = useDocumentsRecord(
    route.params?.user,
  );
  const groups = [identityPapers, employeeDocuments, companyDocuments];
  const parts = showInOrder(groups.map(({ query }) => query));
  return (
    <FirstGenerationRecordScreen
      title={t('documents')}
      // Each group says for itself what it waits for.
      query={{ isLoading: false, error: null, refetch: refresh }}
    >
      {groups.map((group, index) => (
        <DocumentGroupSection key={group.title} group={group} query={parts[index]} />
      ))}
    </FirstGenerationRecordScreen>
  );
}
