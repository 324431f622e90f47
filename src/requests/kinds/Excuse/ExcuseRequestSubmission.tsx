import { EmployeePolicyType, useEmployeePolicies } from '@/data/attendance/employeePolicyQuery';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { ExcuseAbsence } from './ExcuseAbsence';
import { ExcuseBasics } from './ExcuseBasics';
import { ExcuseLimits } from './ExcuseLimits';
import { excuseForm, findExcuseFault } from './excuseForm';
import {
  findObstacle,
  getFiledExcuse,
  isExcuseNotNeeded,
  isNothingRecorded,
  isTooLongForDay,
} from './excuseRules';
import { useExcuseContext } from './useExcuseContext';

export default function ExcuseRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(excuseForm, { params });
  const { set, employeeId } = form;
  const policy = useEmployeePolicies(employeeId, EmployeePolicyType.Excuse);
  const rules = policy.data?.data;
  const { excuse, day, shift, limits, isReady, context } = useExcuseContext(
    form,
    rules?.allowed_excuse_types,
  );
  const filed = getFiledExcuse(excuse, context);
  const isNeeded = !isExcuseNotNeeded(excuse, context);
  const isPossible =
    isReady &&
    !findObstacle(excuse, context) &&
    !isNothingRecorded(excuse, shift) &&
    !isTooLongForDay(filed, limits.data);
  return (
    <RequestForm
      form={form}
      needs={[policy]}
      isSubmitDisabled={!isPossible || !!findExcuseFault(excuse)}
      onSubmit={() => void form.submit(filed)}
    >
      <FormSection title={t('requests.my_requests.submit_excuse_request.excuse_request_details')}>
        <ExcuseBasics
          excuse={excuse}
          set={set}
          policy={rules}
          day={day.record}
          limits={limits}
          hasReason={isNeeded}
          request={form.request}
        />
      </FormSection>
      <ExcuseLimits excuse={excuse} context={context} day={day} limits={limits} />
      {shift && isNeeded ? (
        <ExcuseAbsence excuse={excuse} set={set} filed={filed} shift={shift} limits={limits.data} />
      ) : null}
    </RequestForm>
  );
}
