/*
 * Shows the form in which the signed-in user names a delegate and the first and last day of a
 * delegation. Its state comes from `delegationForm`, and the fields write back into it through
 * `form.set`. The delegate may be held as a bare id there, so the person is looked up in the
 * loaded list on each render. Submitting passes that person on, not the held id.
 */
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { useAnswer } from '@/core/store/useAnswer';
import { getDelegators } from '@/data/requests/delegation/delegationRequestActions';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { DayField } from '../../form/DayField';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { delegationForm, writeDay } from './delegationForm';

export default function DelegationRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(delegationForm, { params });
  const { delegate, from, to } = form.values;
  // The possible delegates are those of the signed-in user, even in a request for a team member.
  const userId = useCurrentUser((user) => user?.id);
  // Until the user's id is known, there are no parameters to ask with.
  const answer = useAnswer(getDelegators, userId ? { employee_id: userId } : undefined);
  const people = answer.data?.data?.employees ?? [];
  // Matching by id covers both a picked delegate, held as `{ id }`, and one taken over from a
  // filed request. The result is null while the list is empty or lacks that id, and submit then
  // passes null as the delegate.
  const chosen = people.find(({ id }) => id === delegate?.id) ?? null;
  return (
    <RequestForm
      form={{ ...form, employeeId: userId }}
      needs={[answer]}
      onSubmit={() => void form.submit({ delegate: chosen })}
    >
      <FormSection title={t('delegation_details')}>
        <DropDownModal
          label={t('delegation_to')}
          placeholder={t('select_delegator')}
          iconLeft={drawings.userArrowRight}
          items={people}
          itemValue="id"
          itemLabel="full_name_i18n"
          enableSearchFilter={people.length > 12}
          value={chosen}
          onChange={({ id }) => form.set({ delegate: { id } })}
        />
        <DayField
          label="from"
          placeHolder={t('EnterAdate')}
          day={from}
          writeDay={writeDay}
          onChange={(day) => form.set({ from: day })}
        />
        <DayField
          label="to"
          placeHolder={t('EnterAdate')}
          day={to}
          writeDay={writeDay}
          near={from}
          onChange={(day) => form.set({ to: day })}
        />
      </FormSection>
    </RequestForm>
  );
}
