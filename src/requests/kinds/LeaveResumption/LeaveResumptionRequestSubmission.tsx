/*
 * Chooses between two forms for an approved leave, one to return on another day and one to extend
 * it, and shows a hint when there is no leave to work on. Both forms share the same fields and
 * differ in their settings, in attachments and in whether the leave type can be changed.
 */
import { getListContent } from '@/components/fields/LookupField/getListContent';
import { useAnswer } from '@/core/store/useAnswer';
import { getLeaveTypes } from '@/data/requests/leave/leaveRequestActions';
import { Empty } from '@/design-system/Empty/Empty';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { isUpdatable } from '../../form/isUpdatable';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { LeaveReturnFields } from './LeaveReturnFields';
import { extensionForm, resumptionForm } from './leaveReturnForms';

/** Ends an approved leave on another day, or extends it. */
export default function LeaveResumptionRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  // A new request needs the id of a leave, while an updatable stored request can do without it.
  // The form hooks live in the child components, so this early return doesn't make them
  // conditional.
  if (!params.leaveDetail?.id && !isUpdatable(params.requestDetails)) {
    return (
      <Empty avatarIcon={IconEnum.UmbrellaBeach} title={t('open_the_leave_to_return_from_first')} />
    );
  }
  // Any value other than `extend`, a missing one included, leads to the resumption.
  return params.leaveRequest === 'extend' ? (
    <Extension params={params} />
  ) : (
    <Resumption params={params} />
  );
}

type Props = Pick<RequestFormProps, 'params'>;

function Resumption({ params }: Props) {
  const { t } = useTranslation();
  const form = useRequestForm(resumptionForm, { params });
  // No `leaves` are passed, which disables the choice of the type in `LeaveReturnFields`.
  return (
    <RequestForm form={form} hasAttachments={false}>
      <LeaveReturnFields title={t('resumption_details')} values={form.values} set={form.set} />
    </RequestForm>
  );
}

function Extension({ params }: Props) {
  const { tText } = useTranslation();
  const form = useRequestForm(extensionForm, { params });
  // Has to follow the form, which supplies the employee whose leave types are loaded.
  const types = useAnswer(getLeaveTypes, { attribute: { employee_id: form.employeeId } });
  return (
    <RequestForm form={form} isReading={types.isLoading}>
      <LeaveReturnFields
        title={tText('Extension Details')}
        values={form.values}
        set={form.set}
        leaves={types.data?.data?.employee_leaves ?? []}
        // A failure to load the types doesn't block the form: the leave can keep its type.
        leavesContent={getListContent(types)}
      />
    </RequestForm>
  );
}
