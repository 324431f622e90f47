/*
 * Lets a user file or edit an offboarding, for themselves or for another employee. The entered
 * values live in the shared request form, while the options come from a query for that employee.
 * On each render the initiator is worked out first, then the lists of types and reasons that
 * belong to it, then the stored choices within those lists. Submitting hands over these resolved
 * values instead of the raw ones, and `findFault` and `getBody` of `offboardingForm` work on them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { InputField } from '@/components/fields/InputField/InputField';
import { shouldShowOffboardingProbationBanner } from '@/data/requests/offboarding/OffboardingFormData';
import {
  isValidOffboardingId,
  useOffboardingFormDataQuery,
} from '@/data/requests/offboarding/offboardingRequests';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { FormSection } from '../../form/FormSection';
import { isUpdatable } from '../../form/isUpdatable';
import { narrowControl } from '../../form/narrowControl';
import { RequestAttachments } from '../../form/RequestAttachments';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { OffboardingDays } from './OffboardingDays';
import { findOption, offboardingForm, startAnew } from './offboardingForm';
import { ProbationBanner } from './ProbationBanner';

export default function OffboardingRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(offboardingForm, { params });
  const { values, set, employeeId, request } = form;
  const { employee } = request ?? {};
  const userId = useCurrentUser((user) => user?.id);
  // Decides which fields appear here and in `OffboardingDays`, and is passed along on submit so
  // that the same distinction governs validation and the request body.
  const isForOther = employeeId !== userId;
  const constants = useOffboardingFormDataQuery(employeeId);
  const { employerFlowAllowed, probationEndDate } = constants.data ?? {};

  const initiators = [
    { value: 'employee' as const, label: t('label.employee') },
    { value: 'employer' as const, label: t('label.employer') },
  ];
  // False as well while the options are still loading, because `employerFlowAllowed` is undefined
  // until then.
  const choosesInitiator = isForOther && !!employerFlowAllowed;
  // An own request counts as initiated by the employee, whatever is stored. For somebody else, a
  // stored request without a known initiator gives null if there is a choice to make, which
  // `findFault` then reports; without that choice it falls back to the employee.
  const initiator = isForOther
    ? (values.initiator ?? (choosesInitiator ? null : 'employee'))
    : 'employee';
  // Without an initiator both lists are empty, so neither dropdown is shown and no type is
  // required.
  const types = (initiator && constants.data?.terminationTypes[initiator]) || [];
  const causes = (initiator && constants.data?.terminationReasons[initiator]) || [];
  // A stored label is matched to its option here, so submitting sends the key. A value that is
  // absent from a non-empty list becomes undefined and is submitted as an empty string; for a
  // required type, `findFault` then asks for a new choice.
  const type = findOption(types, values.type);
  const cause = findOption(causes, values.cause);
  // The banner sits inside the first section, so it also needs that section to be shown: there
  // must be an initiator to choose or at least one type.
  const isOnProbation = shouldShowOffboardingProbationBanner(probationEndDate, types);
  // Remounts the attachment field, which keeps a list of its own.
  const [generation, setGeneration] = useState(0);
  return (
    <RequestForm
      form={form}
      needs={[constants]}
      hasReason={false}
      hasAttachments={false}
      submitText={t('label.submit')}
      onSubmit={() => {
        // An update needs a valid request id besides the employee id, while a new request has no
        // id to check yet. One invalid id is enough to stop with an alert before anything is
        // submitted.
        const ids = isUpdatable(request) ? [employeeId, request.id] : [employeeId];
        if (!ids.every(isValidOffboardingId)) {
          return alerts.alert(t('label.error'), t('something_went_wrong_try_again'));
        }
        void form.submit({
          initiator,
          type: type?.key ?? '',
          cause: cause?.key ?? '',
          isForOther,
          isTypeRequired: types.length > 0,
        });
      }}
    >
      {choosesInitiator || types.length > 0 ? (
        <FormSection>
          {isOnProbation ? (
            <ProbationBanner
              endDate={probationEndDate}
              name={
                isForOther
                  ? (params.employee_name ?? employee?.full_name_i18n ?? employee?.name)
                  : null
              }
            />
          ) : null}
          {choosesInitiator ? (
            <DropDownModal
              label={t(
                'offboarding.offboarding_request_for_employee.offboarding_types.initiating_decision',
              )}
              placeholder={t('selectInitiatedBy')}
              items={initiators}
              value={initiators.find(({ value }) => value === initiator)}
              onChange={({ value }) => {
                // Picking the current initiator again must not go further, since `startAnew` would
                // clear everything entered so far.
                if (value === initiator) return;
                set(startAnew(value));
                // The form's `picked` files are emptied by `startAnew`, but the attachment field
                // would go on showing its own list. A new key, say 1 after 0, makes React mount it
                // afresh.
                setGeneration(generation + 1);
              }}
            />
          ) : null}
          {types.length > 0 ? (
            <DropDownModal
              label={t('offboarding.offboarding_request_for_employee.offboarding_types')}
              placeholder={t('selectTerminationType')}
              items={types}
              itemValue="key"
              value={type ?? null}
              onChange={({ key }) => set({ type: key })}
            />
          ) : null}
        </FormSection>
      ) : null}
      <FormSection title={t('offboarding.offboarding_request.offboarding_reason')}>
        {causes.length > 0 ? (
          <DropDownModal
            placeholder={t('selectTerminationReason')}
            items={causes}
            itemValue="key"
            value={cause ?? null}
            onChange={({ key }) => set({ cause: key })}
          />
        ) : null}
        <View style={styles.details}>
          <InputField
            control={form.control}
            name="details"
            label={t('label.what_happened')}
            placeHolder={t('placeholder.offboarding_reason')}
            multiline
          />
          <Typography variant="bodySmall" appearance="tertiary">
            {t('offboarding.offboarding_request.offboarding_reason.feedback')}
          </Typography>
        </View>
      </FormSection>
      <OffboardingDays values={{ ...values, initiator }} set={set} isForOther={isForOther} />
      <FormSection title={t('label.supporting_documents')}>
        <RequestAttachments key={generation} control={narrowControl(form.control)} />
      </FormSection>
    </RequestForm>
  );
}

const styles = StyleSheet.create({ details: { gap: 8 } });
