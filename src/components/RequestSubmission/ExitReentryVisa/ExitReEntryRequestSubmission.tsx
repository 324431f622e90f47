/*
 * Places the visa's and the ticket's fields in the shared request frame. Both groups read the same
 * `values` and write through the same `set`, so their field names must not clash. The button stays
 * disabled as long as `findVisaFault` names a fault.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '../FormSection';
import { RequestForm } from '../RequestForm';
import type { RequestFormProps } from '../RequestFormSettings';
import { TicketFields } from '../TicketFields';
import { useRequestForm } from '../useRequestForm';
import { VisaFields } from '../VisaFields';
import { findVisaFault } from '../visaValues';
import { exitReentryVisaForm } from './exitReentryVisaForm';

export default function ExitReEntryRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(exitReentryVisaForm, { params });
  const { values, set, employeeId, request } = form;
  // A new request needs a reason; with an existing `request` the field is not marked as required.
  return (
    <RequestForm
      form={form}
      // Older requests may have none.
      isReasonRequired={!request}
      isSubmitDisabled={!!findVisaFault(values)}
    >
      <FormSection title={t('ExitReEntryVisaDetails')}>
        <VisaFields visa={values} set={set} />
      </FormSection>
      <FormSection>
        <TicketFields ticket={values} set={set} employeeId={employeeId} />
      </FormSection>
    </RequestForm>
  );
}
