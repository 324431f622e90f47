import { RecordScroll } from '@/components/frames/EmployeeRecordScreen/RecordScroll';
import { useCompanyDocumentsQuery } from '@/data/documents/documentQueries';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { DownloadDocumentItem } from './DownloadDocumentItem';

export function CompanyDocuments({ userId }: { userId: number }) {
  const { t } = useTranslation();
  const documents = useCompanyDocumentsQuery(userId);
  return (
    <RecordScroll query={documents}>
      {documents.data?.map(({ id, name, file }) => (
        <DownloadDocumentItem key={id} title={name} url={file} />
      ))}
      {documents.data?.length === 0 && (
        <Empty avatarIcon={IconEnum.FileChartColumn} title={t('description.no_results_found')} />
      )}
    </RecordScroll>
  );
}
