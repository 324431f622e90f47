/*
 * Lets an employee file a resignation with a last working day and a reason from a list. The form's
 * values live in `useRequestForm`; the reasons are loaded for the form's employee, and
 * `RequestForm` is told that it needs them.
 */
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { useAnswer } from '@/core/store/useAnswer';
import { resignationReasonsLoad } from '@/data/requests/resignation/resignationRequestActions';
import { useTranslation } from '@/i18n/useTranslation';
import { DayField } from '../../form/DayField';
import { FormSection } from '../../form/FormSection';
import { DAY_EXAMPLE } from '../../form/formDays';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { resignationForm } from './resignationForm';

export default function ResignationRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(resignationForm, { params });
  const { lastDay, cause } = form.values;
  const answer = useAnswer(resignationReasonsLoad, form.employeeId);
  // Keys of an object are texts, so each `id` is one as well. Until the reasons arrive, the list
  // is empty.
  const causes = Object.entries(answer.data?.data?.reasons ?? {}).map(([id, label]) => ({
    id,
    label,
  }));
  // A stored cause may have only a label. Its id decides if there is one, otherwise the label is
  // compared. With no cause, or none that matches, the result is null.
  const chosen =
    causes.find(({ id, label }) => (cause?.id ? id === cause.id : label === cause?.label)) ?? null;
  // Submitting passes `chosen` rather than the stored cause, so what is sent is an entry of the
  // loaded list, or null.
  return (
    <RequestForm form={form} needs={[answer]} onSubmit={() => void form.submit({ cause: chosen })}>
      <FormSection title={t('resignationDetails')}>
        <DayField
          label="lastWorkingDay"
          placeHolder={DAY_EXAMPLE}
          day={lastDay}
          onChange={(day) => form.set({ lastDay: day })}
        />
        <DropDownModal
          label={t('resignationReason')}
          placeholder={t('selectResignationReason')}
          items={causes}
          itemValue="id"
          value={chosen}
          onChange={(picked) => form.set({ cause: picked })}
        />
      </FormSection>
    </RequestForm>
  );
}
