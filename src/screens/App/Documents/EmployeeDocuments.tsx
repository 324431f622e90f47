/*
 * Combines an employee's identity papers, employment files and proof of address from two queries,
 * the profile tab and the files. Both queries are merged into one state for the surrounding scroll
 * view. Permissions and the employee's own right to ask for changes decide whether documents may
 * be added, and adding leads to the request screen.
 */
import { RecordScroll } from '@/components/frames/EmployeeRecordScreen/RecordScroll';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useEmploymentFilesQuery } from '@/data/documents/documentQueries';
import { useHasPermission } from '@/data/permissions/useHasPermission';
import { useEmployeeTabQuery } from '@/data/profile/useEmployeeProfile';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useTranslation } from '@/i18n/useTranslation';
import { DocumentSection } from './DocumentSection';
import { DownloadDocumentItem } from './DownloadDocumentItem';

export function EmployeeDocuments({ user }: { user: ViewedEmployee }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const signedInId = useCurrentUser((employee) => employee?.id);
  // Hooks cannot be skipped, so the calls that need a number get 0 when the id is missing. The
  // profile query receives the id as it is.
  const id = user.id ?? 0;
  const profile = useEmployeeTabQuery(user.id, 'document');
  const files = useEmploymentFilesQuery(id);
  const managesDocuments = useHasPermission('manage_documents', id);
  const managesPerson = useHasPermission('manage_personal_and_organization_information', id);
  const { identification_info, address, can_apply_for_info_change_request } = profile.data ?? {};
  // Comparing with `true` turns a missing flag, as before the profile has loaded, into a plain
  // false. The flag counts only for employees who look at their own documents.
  const mayAsk = can_apply_for_info_change_request === true && id === signedInId;

  const parts = [profile, files];
  // Loading lasts until neither query is in its first load. Only a failed first load counts as an
  // error: if a later reload fails, the data from before is still there to show. When both fail,
  // the error of the profile is reported, because it comes first in `parts`.
  const query = {
    isLoading: parts.some(({ isLoading }) => isLoading),
    error: parts.find(({ isLoadingError }) => isLoadingError)?.error,
    refetch: () => Promise.all(parts.map(({ refetch }) => refetch())),
  };

  // Adding identity papers takes both permissions, while other documents need only
  // `manage_documents`; `mayAsk` is enough for either. A file gives one item per page: file 7 with
  // pages 1 and 2 gets the keys "7-1" and "7-2". A file without pages still gets one item, with
  // the key "7-0" and no url, so that its name is not lost.
  return (
    <RecordScroll query={query}>
      <DocumentSection
        title={t('id_iqama_passport')}
        onAdd={
          (managesDocuments && managesPerson) || mayAsk
            ? () =>
                navigation.navigate('DocumentRequestScreen', {
                  user,
                  identification_info: identification_info ?? null,
                  type: 'ID/iqama-passport',
                })
            : undefined
        }
      >
        {identification_info?.attachments?.map((paper) => (
          <DownloadDocumentItem key={paper.id} title={paper.category_i18n} url={paper.file_url} />
        ))}
      </DocumentSection>
      <DocumentSection
        title={t('employee_documents')}
        onAdd={
          managesDocuments || mayAsk
            ? () =>
                navigation.navigate('DocumentRequestScreen', {
                  user,
                  identification_info: null,
                  address: address ?? null,
                  type: 'employee-doc',
                })
            : undefined
        }
      >
        {files.data?.flatMap(({ id: fileId, file_type, files: pages }) =>
          (pages?.length ? pages : [{ id: 0, url: null }]).map((page) => (
            <DownloadDocumentItem
              key={`${fileId}-${page.id}`}
              title={file_type?.name}
              url={page.url}
            />
          )),
        )}
        {address && (
          <DownloadDocumentItem
            title={t('label.Proof_of_Address')}
            url={address.proof_attachment?.url}
          />
        )}
      </DocumentSection>
    </RecordScroll>
  );
}
