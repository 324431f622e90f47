/*
 * Renders the document form for a new document or for the correction of a filed request. The types
 * that are loaded feed both the dropdown and the form state, and the chosen type decides which
 * fields appear. A filed request shows just its correctable fields.
 */
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import { InputField } from '@/components/fields/InputField/InputField';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import { DocumentFieldInput } from './DocumentFieldInput';
import { ADDRESS_PROOF } from './documentFields';
import { type DocumentFormProps, useDocumentForm } from './useDocumentForm';
import { useDocumentTypes } from './useDocumentTypes';

/** Adds a document to an employee's profile, or files a request to add it. */
export function DocumentRequestForm(props: DocumentFormProps) {
  const { isIdentity, identification, request, user } = props;
  const { t } = useTranslation();
  const { types, query } = useDocumentTypes(user, isIdentity);
  // Ids of the types that have an expiry date: if just type 2 has one, this is [2].
  const expiring = types.flatMap(({ id, with_expiry_date }) => (with_expiry_date ? id : []));
  const { form, getFields } = useDocumentForm(props, expiring);
  const { type } = form.values;
  // Worked out on each render, so another type brings its own fields at once.
  const fields = getFields(type);
  const control = form.control;
  // A proof of address takes one file and has no description.
  const isAddress = type === ADDRESS_PROOF;

  // In a correction the type and the description aren't shown, so a request without correctable
  // fields would leave a section with a title and nothing in it; the length check drops it.
  return (
    <RequestForm
      form={form}
      // The type of a filed request can't be changed, so the list of types isn't needed.
      needs={request ? [] : [query]}
      hasReason={!!request}
      isAttachmentSingle={isIdentity || isAddress}
    >
      {(!request || fields.length > 0) && (
        <FormSection title={t('documentDetails')}>
          {!request && (
            <DropDownModalField
              control={control}
              name="type"
              label={t('documentType')}
              placeholder={t('select_document_type')}
              items={types}
              itemValue="id"
              itemLabel="name_i18n"
            />
          )}
          {fields.map((field) => (
            <DocumentFieldInput
              key={field.name}
              control={control}
              field={field}
              stored={identification}
            />
          ))}
          {!request && !isAddress && (
            <InputField
              control={control}
              name="description"
              label={t('description')}
              placeHolder={t('enterDescription')}
              multiline
            />
          )}
        </FormSection>
      )}
    </RequestForm>
  );
}
