/*
 * Prepares the form for a new or corrected document. Permissions, the entity's country and the
 * expiring types are turned into settings by getDocumentForm, which useRequestForm then runs. The
 * returned getFields is the same function that the settings use, so the screen and the form agree
 * on the fields of a type.
 */
import { useHasPermission } from '@/data/permissions/useHasPermission';
import type { EmployeeAddress, IdentificationInfo } from '@/data/profile/EmployeeProfile';
import { isKuwaitEntity } from '@/data/profile/kuwaitAddress';
import { useEmployeeEntityCountryCode } from '@/data/profile/useEmployeeEntityCountryCode';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useRequestForm } from '../../form/useRequestForm';
import {
  ADDRESS_PROOF,
  getCorrectedFields,
  getDocumentFields,
  getStartValues,
} from './documentFields';
import { getDocumentForm, takeOverDocument } from './documentForm';

export type DocumentFormProps = {
  /** The employee who owns the document. */
  user: ViewedEmployee & { id: number };
  isIdentity: boolean;
  identification?: IdentificationInfo | null;
  address?: EmployeeAddress | null;
  /** The request that is corrected. */
  request?: RequestDetails;
};

/** `expiringTypes` are the ids of the company's own types that have an expiry date. */
export function useDocumentForm(
  { user, isIdentity, identification, address, request }: DocumentFormProps,
  expiringTypes: readonly string[],
) {
  const managesDocuments = useHasPermission('manage_documents', user.id);
  const managesPerson = useHasPermission('manage_personal_and_organization_information', user.id);
  const countryCode = useEmployeeEntityCountryCode(user.id, !isIdentity);
  // Undefined for a new document; its presence alone switches getFields to the fields of the
  // correction, where country and expiry rules aren't consulted.
  const held = request && takeOverDocument(request);
  // The ids in expiringTypes must be strings, as includes compares strictly: '7' is not found in a
  // list that holds the number 7.
  const getFields = (type: string) =>
    held
      ? getCorrectedFields({ type, isIdentity }, held)
      : getDocumentFields({
          type,
          isIdentity,
          isKuwait: isKuwaitEntity(countryCode),
          hasExpiryDate: expiringTypes.includes(type),
        });

  const settings = getDocumentForm({
    isIdentity,
    isCorrection: Boolean(request),
    // Managing documents is required in every case; identity papers and the proof of address also
    // need the right to manage personal information. With manage_documents alone, a company file
    // type gives true and ADDRESS_PROOF gives false.
    isDirect: (type) =>
      managesDocuments && (managesPerson || (!isIdentity && type !== ADDRESS_PROOF)),
    getFields,
    identification,
    start: { ...getStartValues({ ...identification, ...address }), type: '', description: '' },
    goOn: (navigation) => navigation.popTo('DocumentsScreen', { user }),
  });
  const request_type = isIdentity ? 'identity document' : 'document';
  const params = { request_type, user_id: user.id, requestDetails: request };
  return { form: useRequestForm(settings, { params }), getFields };
}
