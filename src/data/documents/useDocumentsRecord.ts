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

export type DocumentGroup = {
  title: TranslationKey;
  query: Pick<UseQueryResult, 'isLoading' | 'isLoadingError' | 'error' | 'refetch'>;
  documents: { key: string; title: Text; url: Text }[];
  /** Absent for who may neither add a document nor ask for it. */
  onAdd?: () => void;
};

/** A file of several pages has a row for each of them, one without pages a row with nothing to fetch. */
const toRows = ({ id, file_type, files }: EmploymentFile) =>
  (files?.length ? files : [{ id: 0, url: null }]).map((page) => ({
    key: `${id}-${page.id}`,
    title: file_type?.name,
    url: page.url,
  }));

/** An employee's papers and what the company gives them to read, each group with its own query. */
export function useDocumentsRecord(given: ViewedEmployee | undefined) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const signedIn = useCurrentUser();
  const user = given ?? signedIn;
  const id = user?.id ?? 0;
  usePageView('DocumentsScreen', getPath.DocumentsScreen, user?.id);
  const profile = useEmployeeTabQuery(user?.id, 'document');
  const files = useEmploymentFilesQuery(id);
  const company = useCompanyDocumentsQuery(id);
  const managesDocuments = useHasPermission('manage_documents', id);
  const managesPerson = useHasPermission('manage_personal_and_organization_information', id);

  const { identification_info, address, can_apply_for_info_change_request } = profile.data ?? {};
  const mayAsk = can_apply_for_info_change_request === true && id === signedIn?.id;
  // A new scan replaces the one that the profile names.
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
  const companyDocuments: DocumentGroup = {
    title: 'company_documents',
    query: company,
    documents: (company.data ?? []).map((one) => ({
      key: String(one.id),
      title: one.name,
      url: one.file,
    })),
  };
  const refresh = () => Promise.all([profile.refetch(), files.refetch(), company.refetch()]);
  return { identityPapers, employeeDocuments, companyDocuments, refresh };
}
