/*
 * Draws the resignation form: a last working day and a reason picked from a list that the service
 * supplies. The employee id found by `useRequestForm` keys the load of the reasons, and
 * `RequestForm` gets that answer in `needs`. Both fields write back with `form.set`, and the
 * submission goes through `form.submit`.
 */
import { useAnswer } from '@/core/store/useAnswer';
import { resignationReasonsLoad } from '@/data/requests/resignation/resignationRequestActions';
import { useTranslation } from '@/i18n/useTranslation';
import { DropDownModal } from '../../DropDownModal/DropDownModal';
import { DayField } from '../DayField';
import { FormSection } from '../FormSection';
import { DAY_EXAMPLE } from '../formDays';
import { RequestForm } from '../RequestForm';
import type { RequestFormProps } from '../RequestFormSettings';
import { useRequestForm } from '../useRequestForm';
import { resignationForm } from './resignationForm';

export default function ResignationRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(resignationForm, { params });
  const { lastDay, cause } = form.values;
  const answer = useAnswer(resignationReasonsLoad, form.employeeId);
  // The reasons come as an object of id to label, so `{ 3: 'Relocation' }` becomes `[{ id: '3',
  // label: 'Relocation' }]`. Until there is an answer the list is empty.
  const causes = Object.entries(answer.data?.data?.reasons ?? {}).map(([id, label]) => ({
    id,
    label,
  }));
  // Matched by label, not id, so a cause held in the form resolves to the entry of the loaded list
  // with that list's id. A label the list doesn't have gives null, and null is then what the
  // submission carries.
  const chosen = causes.find(({ label }) => label === cause?.label) ?? null;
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
