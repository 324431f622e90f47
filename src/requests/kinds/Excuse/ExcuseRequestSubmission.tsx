/*
 * Puts the excuse form together and decides when it can be sent. The form's values and the policy
 * go into `useExcuseContext`, which returns the day, shift and limits; the rules then derive from
 * these what is filed, whether an excuse is needed and what is still awaited. The sections edit
 * `excuse`, while `filed` is derived from it and is what gets submitted. When no excuse is needed,
 * limits, absence, reason and attachments go away and a notice takes their place.
 */
import { StyleSheet } from 'react-native';
import { EmployeePolicyType, useEmployeePolicies } from '@/data/attendance/employeePolicyQuery';
import { Room } from '@/design-system/Room/Room';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { AwaitedAbsence } from './AwaitedAbsence';
import { ExcuseAbsence } from './ExcuseAbsence';
import { ExcuseBasics } from './ExcuseBasics';
import { ExcuseLimits } from './ExcuseLimits';
import { excuseForm, findExcuseFault } from './excuseForm';
import {
  findObstacle,
  getFiledExcuse,
  isExcuseNotNeeded,
  isLengthMissing,
  isNothingRecorded,
  isTooLongForDay,
} from './excuseRules';
import { getExcuseNotice } from './getLimitTexts';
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
  // Derived anew on each render and never written back, so the employee's own choice in `excuse`
  // survives when the limits change.
  const filed = getFiledExcuse(excuse, context);
  const isNeeded = !isExcuseNotNeeded(excuse, context);
  // Without a date there is no day to wait for, whatever the query says.
  const isDayAwaited = !!excuse.date && day.isLoading;
  // The absence needs the limits: they cap its minutes and are drawn above it.
  const isAbsenceAwaited = isDayAwaited || (!!shift && isNeeded && limits.isLoading);
  // The first checks look at the choices and the recorded day; the last one looks at `filed`,
  // because the length that would be sent is what has to fit the day's limit.
  const isPossible =
    isReady &&
    !findObstacle(excuse, context) &&
    !isNothingRecorded(excuse, shift) &&
    !isTooLongForDay(filed, limits.data);

  // A missing length doesn't disable the button. It stays pressable, so that a press can point to
  // the empty field.
  function submit() {
    // `void` drops the result of `form.submit`, and the return keeps the alert below from showing
    // after a valid submission.
    if (!isLengthMissing(filed, shift)) return void form.submit(filed);
    // The empty time field may be scrolled out of view.
    form.scroll.revealEmpty();
    alerts.alert('', t('kindly_select_a_time'));
  }

  return (
    <RequestForm
      form={form}
      needs={[policy]}
      reads={[day.query, limits]}
      isSubmitDisabled={!isPossible || !!findExcuseFault(excuse)}
      hasReason={isNeeded}
      hasAttachments={isNeeded}
      onSubmit={submit}
    >
      <Room isAwaited={isAbsenceAwaited} isLast={!isNeeded} style={styles.sections}>
        <FormSection
          title={t('requests.my_requests.submit_excuse_request.excuse_request_details')}
          isGrowing
        >
          <ExcuseBasics
            excuse={excuse}
            set={set}
            policy={rules}
            day={day.record}
            isDayAwaited={isDayAwaited}
            notice={isNeeded ? undefined : getExcuseNotice(t, excuse, context)}
            request={form.request}
          />
        </FormSection>
        {isNeeded ? (
          <ExcuseLimits excuse={excuse} context={context} day={day} limits={limits} />
        ) : null}
        {isAbsenceAwaited ? <AwaitedAbsence excuse={excuse} /> : null}
        {shift && isNeeded && !isAbsenceAwaited ? (
          <ExcuseAbsence
            excuse={excuse}
            set={set}
            filed={filed}
            shift={shift}
            limits={limits.data}
          />
        ) : null}
      </Room>
    </RequestForm>
  );
}

const styles = StyleSheet.create({ sections: { gap: 8 } });
