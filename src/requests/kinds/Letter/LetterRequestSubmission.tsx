/*
 * Lets the user choose a letter type and enter the recipients, with `letterForm` holding the
 * values and building the body. The types are loaded for the employee of the form, and the chosen
 * one is looked up in that list on each render. That lookup links an edited request, which knows
 * its type only by name, to the id that the body needs.
 */
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { InputField } from '@/components/fields/InputField/InputField';
import { useAnswer } from '@/core/store/useAnswer';
import { getLetterTypes } from '@/data/requests/letter/letterRequestActions';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { letterForm } from './letterForm';

export default function LetterRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(letterForm, { params });
  const answer = useAnswer(getLetterTypes, { employee_id: form.employeeId });
  const types = answer.data?.data?.letter_types ?? [];
  const { id: chosenId, name: chosenName } = form.values.type;
  // A type picked from the list has an id and is matched by it. An edited request starts with only
  // a name, so it is matched by that until the user picks another type.
  const type = types.find(({ id, name }) => (chosenId ? id === chosenId : name === chosenName));
  // Submitting stays disabled until the lookup finds a type, so also while the list is empty. The
  // found type is passed to `submit`, since the one in the form values may lack its id.
  return (
    <RequestForm
      form={form}
      needs={[answer]}
      isSubmitDisabled={!type}
      onSubmit={() => void form.submit({ type })}
    >
      <FormSection title={t('letter_details')}>
        <DropDownModal
          label={t('letterType')}
          placeholder={t('letterType')}
          iconLeft={drawings.letterOutline}
          items={types}
          itemValue="id"
          itemLabel="name_i18n"
          value={type}
          onChange={(chosen) => form.set({ type: chosen })}
        />
        <InputField
          control={form.control}
          name="recipientEn"
          label={t('subjected_to_en')}
          placeHolder={t('subjected_to_en')}
          iconLeft={drawings.letterOutline}
        />
        <InputField
          control={form.control}
          name="recipientAr"
          label={t('subjected_to_ar')}
          placeHolder={t('subjected_to_ar')}
          iconLeft={drawings.letterOutline}
        />
      </FormSection>
    </RequestForm>
  );
}
