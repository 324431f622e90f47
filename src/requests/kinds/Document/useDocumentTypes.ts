import { useOrganizationEntityListFilterId } from '@/data/permissions/organizationEntityParams';
import { useLookup } from '@/data/profile/useLookup';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { useTranslation } from '@/i18n/useTranslation';
import { ADDRESS_PROOF } from './documentFields';

type DocumentType = { id: string; name_i18n: string; with_expiry_date?: boolean };

/** The types of a new document; each company of a group has its own. */
export function useDocumentTypes(user: ViewedEmployee, isIdentity: boolean) {
  const { t } = useTranslation();
  const { organizationEntityId, isOrganizationEntityReady } =
    useOrganizationEntityListFilterId(user);
  const papers = useLookup(
    'identification_info_attachment_categories',
    {},
    { enabled: isIdentity },
  );
  const files = useLookup(
    'employment_file_types',
    organizationEntityId ? { filter: { organization_entity_id: organizationEntityId } } : {},
    { enabled: !isIdentity && isOrganizationEntityReady },
  );
  const types: DocumentType[] = isIdentity
    ? (papers.data ?? [])
    : [
        { id: ADDRESS_PROOF, name_i18n: t('label.Proof_of_Address') },
        ...(files.data ?? []).map((type) => ({ ...type, id: String(type.id) })),
      ];
  // The list is also awaited while its organisation entity is looked up.
  return { types, query: isIdentity ? papers : { ...files, isLoading: files.isPending } };
}
