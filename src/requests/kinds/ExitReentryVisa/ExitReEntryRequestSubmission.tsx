import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { TicketFields } from '../../form/TicketFields';
import { useRequestForm } from '../../form/useRequestForm';
import { VisaFields } from '../../form/VisaFields';
import { findVisaFault } from '../../form/visaValues';
import { getExitReentryVisaForm, type Visa } from './exitReentryVisaForm';

export default function ExitReEntryRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(getExitReentryVisaForm(params.requestDetails as Partial<Visa>), {
    params,
  });
  const { values, set, employeeId, request } = form;
  return (
    <RequestForm
      form={form}
      // Older requests may have no reason, and can still be edited.
      isReasonRequired={!request}
      isSubmitDisabled={!request && !!findVisaFault(values)}
    >
      <FormSection title={t('ExitReEntryVisaDetails')}>
        <VisaFields visa={values} set={set} />
      </FormSection>
      <FormSection>
        <TicketFields
          ticket={values}
          set={set}
          employeeId={employeeId}
          membersPlaceholder={t('select_members')}
        />
      </FormSection>
    </RequestForm>
  );
}
