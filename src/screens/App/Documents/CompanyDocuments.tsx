/*
 * Lists the documents of one group as rows to download, or a message when the group has none.
 * `RecordPart` gets the group's query and the placeholder, so loading and failure are not handled
 * here.
 */
import { RecordPart } from '@/components/frames/EmployeeRecordScreen/RecordPart';
import { DownloadDocumentItem } from '@/components/lists/DownloadDocumentItem/DownloadDocumentItem';
import { DownloadDocumentPlaceholder } from '@/components/lists/DownloadDocumentItem/DownloadDocumentPlaceholder';
import type { DocumentGroup } from '@/data/documents/useDocumentsRecord';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

export function CompanyDocuments({ group }: { group: DocumentGroup }) {
  const { t } = useTranslation();
  const { query, documents } = group;
  // `key` is taken out of each document because React wants it passed directly and not as part of
  // spread props. The rest of the document must match the props of `DownloadDocumentItem`.
  return (
    <RecordPart query={query} placeholder={<DownloadDocumentPlaceholder />}>
      {documents.map(({ key, ...document }) => (
        <DownloadDocumentItem key={key} {...document} />
      ))}
      {documents.length === 0 && (
        <Empty avatarIcon={IconEnum.FileChartColumn} title={t('description.no_results_found')} />
      )}
    </RecordPart>
  );
}
