/*
 * Lets an approver switch the compensation or change the hourly rate of an existing overtime
 * request. The form's values are compared with the stored request to tell what has changed. That
 * comparison decides whether the stored figures or a newly requested reward are shown, whether
 * saving is possible and what is sent. Saving goes through a mutation of its own, not through the
 * form's submit.
 */
import { toastFailure } from '@/components/messages/toastFailure';
import { useFormExit } from '@/core/navigation/useFormExit';
import { useOvertimeCompensationUpdateMutation } from '@/data/requests/requestMutations';
import { useOvertimeEditPermissions } from '@/data/requests/rights/overtimeEditPermissions';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { CompensationFields } from './CompensationFields';
import { OvertimeDays } from './OvertimeDays';
import { compensationForm, getStoredCompensation, type OvertimeDetails } from './overtimeForm';
import { toRate } from './readRate';
import { useOffers } from './useOffers';
import { useOvertimeReward } from './useOvertimeReward';
import { useStoredDays } from './useStoredDays';

/** Lets an approver change the compensation of overtime; everything else is read-only. */
export function OvertimeCompensationEdit({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(compensationForm, { params });
  const { set, request } = form;
  const { days } = useStoredDays(form, true);
  // The days come from `useStoredDays` and replace those in the form's values.
  const overtime = { ...form.values, days };
  const employee = request?.employee;
  const rights = useOvertimeEditPermissions(request);
  const { answer, offers } = useOffers(form);

  const stored = request as OvertimeDetails | undefined;
  const isOther = overtime.compensation !== getStoredCompensation(stored);
  // A null rate means that it has not been edited, unlike an empty string, which is a cleared
  // field. Choosing another compensation resets the rate to null, so choosing the stored one again
  // makes this true and brings the stored figures back.
  const isUnchanged = !isOther && overtime.rate === null;
  // A cleared rate asks for no preview.
  const isAsked = rights.canPreviewCompensation && !isUnchanged && overtime.rate !== '';
  const { reward, isAwaited } = useOvertimeReward(form, overtime, isAsked);

  const change = useOvertimeCompensationUpdateMutation(
    { request_id: request?.id ?? 0, employee_id: employee?.id ?? 0 },
    {
      // `leave` is declared further down because it needs `change.isPending`. The arrow function
      // looks it up only when the mutation succeeds; passing `leave` directly would read it before
      // its initialization and throw.
      onSuccess: () => leave(),
      onError: toastFailure,
    },
    request,
  );
  const leave = useFormExit(change.isPending);
  // With the compensation unchanged, saving stays disabled until this yields a rate. With another
  // compensation no rate is needed.
  const hourRate = toRate(overtime.rate);
  return (
    <RequestForm
      isReadOnly
      form={form}
      needs={[answer]}
      submitText={t('save')}
      isBusy={change.isPending}
      isSubmitDisabled={!(isOther || hourRate)}
      onSubmit={() =>
        void change.mutate({
          requestId: request?.id ?? 0,
          employeeId: employee?.id ?? 0,
          approvedCompensation: isOther ? overtime.compensation : undefined,
          hourRate,
        })
      }
    >
      <FormSection title={t('overtimeDuration')}>
        <OvertimeDays days={overtime.days} />
      </FormSection>
      <CompensationFields
        overtime={overtime}
        offers={offers}
        isChoiceDisabled={!rights.canChangeCompensation}
        preferred={stored?.compensation}
        isPreferenceKept={stored?.compensation === getStoredCompensation(stored)}
        onChoose={(compensation) => set({ compensation, rate: null })}
        setRate={(rate) => set({ rate })}
        canEditRate={rights.canChangeRate}
        reward={isUnchanged ? { ...stored, currency: employee?.currency } : reward}
        isAwaited={isAwaited}
      />
    </RequestForm>
  );
}
