/*
 * Renders the inputs for one person's identity, bound to `person.*` in whatever form the control
 * belongs to. The sheet for dependents uses it and adds its relationship field through `children`.
 * Names, gender and document number can be locked by the caller; the options for the issuing
 * country are loaded here, and those for gender and document type are fixed lists.
 */
import type { ReactNode } from 'react';
import type { Control } from 'react-hook-form';
import { DateViewField } from '@/components/fields/DateView/DateViewField';
import { DropDownModalField } from '@/components/fields/DropDownModal/DropDownModalField';
import { InputField } from '@/components/fields/InputField/InputField';
import { getListContent } from '@/components/fields/LookupField/getListContent';
import { LookupField } from '@/components/fields/LookupField/LookupField';
import { useAnswer } from '@/core/store/useAnswer';
import { getTravelDestinationsRequest } from '@/data/requests/flightTicket/flightTicketRequestActions';
import { useTranslation } from '@/i18n/useTranslation';
import { GENDER_OPTIONS } from '@/utils/personOptions';
import { DOCUMENT_ID_OPTIONS, type Identity, type WithIdentity } from './Identity';

type Props = {
  /**
   * Typed for the smallest form that has a `person`. A form with more values passes its control
   * through `narrowControl`, as the dependents' sheet does.
   */
  control: Control<WithIdentity>;
  /** Fields that can't be edited, since their values come from the company's records. */
  isLocked?: (field: keyof Identity) => boolean;
  /** Rendered after the names. */
  children?: ReactNode;
};

/**
 * Without `isLocked` everything can be edited. It is consulted for `first_name`, `last_name`,
 * `gender` and `id_number` only; the other fields stay editable whatever it returns, so locking
 * one more means passing the result to that field as well. Text inputs take the negated result as
 * `editable`, dropdowns take it directly as `disabled`. Fields in `children` are outside its
 * reach, so the caller has to lock those itself.
 */
export function IdentityFields({ control, isLocked = () => false, children }: Props) {
  const { t } = useTranslation();
  // Used twice by the issuing country field: the data supplies the items, and the whole answer
  // goes to `getListContent`, which provides what the list shows while there are no items to
  // choose from, such as during loading or after an error. The items are undefined until then. The
  // nationality field doesn't depend on this answer, since `LookupField` gets its options by the
  // name of the lookup.
  const countries = useAnswer(getTravelDestinationsRequest, null);
  return (
    <>
      <InputField
        control={control}
        name="person.first_name"
        label={t('label.first_name')}
        placeHolder={t('label.first_name')}
        editable={!isLocked('first_name')}
      />
      <InputField
        control={control}
        name="person.last_name"
        label={t('label.last_name')}
        placeHolder={t('label.last_name')}
        editable={!isLocked('last_name')}
      />
      <InputField
        control={control}
        name="person.name_on_passport"
        label={t('label.name_on_passport')}
        placeHolder={t('label.name_on_passport')}
      />
      {children}
      <DropDownModalField
        control={control}
        name="person.gender"
        label={t('label.gender')}
        placeholder={t('placeholder.select_gender')}
        items={GENDER_OPTIONS}
        itemValue="id"
        disabled={isLocked('gender')}
      />
      <DateViewField
        control={control}
        name="person.date_of_birth"
        label={t('label.date_of_birth')}
        placeHolder={t('placeholder.select_date_of_birth')}
      />
      <DateViewField
        control={control}
        name="person.id_expiry_date"
        label={t('label.ID_passport_expiry_date')}
        placeHolder={t('placeholder.select_date')}
      />
      <LookupField
        control={control}
        name="person.nationality_id"
        lookup="nationalities"
        itemValue="id"
        itemLabel="name_i18n"
        label={t('nationality')}
        placeholder={t('placeholder.select_nationality')}
      />
      <DropDownModalField
        control={control}
        name="person.id_type"
        label={t('label.document_id_type')}
        placeholder={t('placeholder.select_id_document_type')}
        items={DOCUMENT_ID_OPTIONS}
        itemValue="id"
      />
      <DropDownModalField
        control={control}
        name="person.document_issuing_country_id"
        label={t('label.document_issuing_country')}
        placeholder={t('placeholder.select_issuing_country')}
        items={countries.data?.data?.travel_destinations}
        itemValue="id"
        itemLabel="name_i18n"
        enableSearchFilter
        listContent={getListContent(countries)}
      />
      <InputField
        control={control}
        name="person.id_number"
        label={t('label.id.passport')}
        placeHolder={t('label.enter_id_number')}
        editable={!isLocked('id_number')}
      />
    </>
  );
}
