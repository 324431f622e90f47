/*
 * Gathers an employee's identity papers, other documents and company documents into three groups
 * for one screen. Three queries feed them, and each group carries its own, so one can fail or load
 * while the others show their rows. Whether a group offers `onAdd` depends on the viewer's
 * permissions and on whether they look at their own profile.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getPath } from '@/core/telemetry/getPath';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { useHasPermission } from '../permissions/useHasPermission';
import { useEmployeeTabQuery } from '../profile/useEmployeeProfile';
import type { ViewedEmployee } from '../profile/ViewedEmployee';
import { useCurrentUser } from '../session/useCurrentUser';
import { usePageView } from '../session/usePageView';
import {
  type EmploymentFile,
  useCompanyDocumentsQuery,
  useEmploymentFilesQuery,
} from './documentQueries';

type Text = string | null | undefined;

/**
 * What the screen needs to draw one group. The documents are an empty list while the query has no
 * data, so `query` has to tell loading and failure apart from a group that is really empty.
 */
export type DocumentGroup = {
  title: TranslationKey;
  query: Pick<UseQueryResult, 'isLoading' | 'isLoadingError' | 'error' | 'refetch'>;
  documents: { key: string; title: Text; url: Text }[];
  /** Undefined when the viewer may neither add a document nor request it. */
  onAdd?: () => void;
};

/** One row for each page of a file. A file without pages has one row without an address. */
const toRows = ({ id, file_type, files }: EmploymentFile) =>
  (files?.length ? files : [{ id: 0, url: null }]).map((page) => ({
    key: `${id}-${page.id}`,
    title: file_type?.name,
    url: page.url,
  }));

/** An employee's documents and those of their company, in groups with a query of their own. */
export function useDocumentsRecord(given: ViewedEmployee | undefined) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const signedIn = useCurrentUser();
  // Without a given employee, the record is the signed-in person's own.
  const user = given ?? signedIn;
  // 0 stands for nobody known yet and keeps both document queries off.
  const id = user?.id ?? 0;
  usePageView('DocumentsScreen', getPath.DocumentsScreen, user?.id);
  const profile = useEmployeeTabQuery(user?.id, 'document');
  const files = useEmploymentFilesQuery(id);
  const company = useCompanyDocumentsQuery(id);
  const managesDocuments = useHasPermission('manage_documents', id);
  const managesPerson = useHasPermission('manage_personal_and_organization_information', id);

  const { identification_info, address, can_apply_for_info_change_request } = profile.data ?? {};
  // Asking for a change is open only for one's own profile. Someone signed in as 3 who views
  // employee 7 gets false here and needs the permissions instead.
  const mayAsk = can_apply_for_info_change_request === true && id === signedIn?.id;
  // The new scan replaces one of the profile, so the form needs the profile.
  const mayAddIdentity = profile.data && ((managesDocuments && managesPerson) || mayAsk);

  const identityPapers: DocumentGroup = {
    title: 'id_iqama_passport',
    query: profile,
    documents: (identification_info?.attachments ?? []).map((paper) => ({
      key: String(paper.id),
      title: paper.category_i18n,
      url: paper.file_url,
    })),
    onAdd: mayAddIdentity
      ? () =>
          navigation.navigate('DocumentRequestScreen', {
            user,
            identification_info: identification_info ?? null,
            type: 'ID/iqama-passport',
          })
      : undefined,
  };
  // Mixes two sources: the files and, as the last row, the proof of address from the profile. The
  // row's key 'address' can't clash with a file's, as those look like '12-3'. Loading and errors
  // of the group follow the files alone, so the address appears whenever the profile arrives.
  // Adding here needs only the permission for documents, not the one for personal information.
  const employeeDocuments: DocumentGroup = {
    title: 'employee_documents',
    query: files,
    documents: [
      ...(files.data ?? []).flatMap(toRows),
      ...(address
        ? [
            {
              key: 'address',
              title: t('label.Proof_of_Address'),
              url: address.proof_attachment?.url,
            },
          ]
        : []),
    ],
    onAdd:
      managesDocuments || mayAsk
        ? () =>
            navigation.navigate('DocumentRequestScreen', {
              user,
              identification_info: null,
              address: address ?? null,
              type: 'employee-doc',
            })
        : undefined,
  };
  // Has no `onAdd` for any viewer, so this group is read-only.
  const companyDocuments: DocumentGroup = {
    title: 'company_documents',
    query: company,
    documents: (company.data ?? []).map((one) => ({
      key: String(one.id),
      title: one.name,
      url: one.file,
    })),
  };
  // Starts all three requests together, and the promise resolves when the last one has finished.
  const refresh = () => Promise.all([profile.refetch(), files.refetch(), company.refetch()]);
  return { identityPapers, employeeDocuments, companyDocuments, refresh };
}
