/*
 * Runs the form for a new or edited leave. The user's input is kept in `leave`; `getFiledLeave`
 * turns it into `filed`, which the checks, the preview and the sending use. Submitting may first
 * open a sheet for a decision about a sick leave, and then either opens the ticket form or sends
 * the request. The hooks build on each other: offers, then the ID, then `filed`, then its costs
 * and ticket.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { AwaitedSections } from '../../form/AwaitedSections';
import { FormSection } from '../../form/FormSection';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { SickLeaveApprovalSheet } from '../../seha/SickLeaveApprovalSheet';
import { LeaveBalances } from './LeaveBalances';
import { LeaveBasics } from './LeaveBasics';
import { LeaveExtras } from './LeaveExtras';
import type { LeaveValues } from './LeaveValues';
import { findPeriodFault, leaveForm } from './leaveForm';
import { getFiledLeave, isAnnual, isAnnualRequest, isSick, withoutOwnToil } from './leaveRules';
import { SehaId } from './SehaId';
import { useLeaveDay } from './useLeaveDay';
import { useLeaveOffers } from './useLeaveOffers';
import { useLeavePreview } from './useLeavePreview';
import { useSehaId } from './useSehaId';
import { useTicketForm } from './useTicketForm';

export default function LeaveRequestSubmission({ params }: RequestFormProps) {
  const { t } = useTranslation();
  const form = useRequestForm(leaveForm, { params });
  const { values: leave, set, employeeId } = form;
  // For an edited request, the offers are adjusted by what it has booked itself, before the rules
  // below read them.
  const offers = withoutOwnToil(useLeaveOffers(employeeId), form.request);
  const day = useLeaveDay(employeeId, leave.from);
  const id = useSehaId(leave, offers);
  // Needs to know whether the ID is offered, so `useSehaId` comes first. Fields write to `leave`
  // and never to this result.
  const filed = getFiledLeave(leave, offers, id.isOffered);
  const costs = useLeavePreview(form, filed);
  const [isDeciding, setIsDeciding] = useState(false);

  const ticket = useTicketForm(form, filed.wantsTicket);
  // Takes the values as an argument because archiving sends a changed copy. If a ticket is asked
  // for, nothing is submitted here: the prepared request is handed to the ticket form.
  const file = (sent: LeaveValues) => {
    if (ticket.isAskedFor) ticket.open(form.prepare(sent));
    else void form.submit(sent);
  };

  // Tells what the edited request was, whatever type is chosen now. It keeps the switch for the
  // advance salary visible even if the offers no longer include it.
  const wasAnnual = isAnnualRequest(form.request);
  // Blocks submitting while the period or ID has a fault or the ID is pending. For other types
  // than sick leave, a running preview doesn't block it.
  const isUnready =
    !!findPeriodFault(filed) ||
    !!id.fault ||
    id.isPending ||
    // The preview of a sick leave may ask for a decision before it can be filed.
    (isSick(leave) && costs.query.isFetching);
  // A needed decision opens the sheet instead of filing. Approving there files the leave as it is,
  // archiving files it with `isArchived` set, and both still pass through the ticket step. The key
  // gives `SehaId` a fresh state when the type changes.
  return (
    <>
      <RequestForm
        form={form}
        needs={[offers.types]}
        reads={[day.query, costs.query]}
        isAwaited={offers.isPending}
        isReading={ticket.isPending}
        isReasonRequired={leave.type?.is_reason_required}
        isAttachmentRequired={leave.type?.is_attachment_required}
        isSubmitDisabled={isUnready}
        submitText={ticket.isAskedFor ? t('next') : undefined}
        onSubmit={() => (costs.needsDecision ? setIsDeciding(true) : file(filed))}
        head={
          <View>
            <FormSection title={t('leave_details')}>
              <LeaveBasics leave={leave} set={set} offers={offers} day={day} />
            </FormSection>
            {/* Without a type there are no further fields to wait for. */}
            {leave.type && (offers.isPending || offers.types.isLoading) ? (
              <AwaitedSections />
            ) : null}
          </View>
        }
      >
        <LeaveBalances
          leave={leave}
          set={set}
          offers={offers}
          filed={filed}
          costs={costs}
          hasToilCard={!wasAnnual}
        />
        <LeaveExtras
          leave={leave}
          set={set}
          hasVacationSalary={(offers.hasVacationSalary && isAnnual(leave)) || wasAnnual}
          hasVisa={offers.needsVisa}
        />
        {id.isOffered ? (
          <FormSection>
            <SehaId key={leave.type?.id} leave={leave} set={set} id={id} />
          </FormSection>
        ) : null}
      </RequestForm>
      <SickLeaveApprovalSheet
        showSickConfirmationSheet={isDeciding}
        setShowSickConfirmationSheet={setIsDeciding}
        requestDetails={{ ...costs.preview, from: leave.from }}
        onApprove={() => file(filed)}
        onArchive={() => file({ ...filed, isArchived: true })}
      />
    </>
  );
}
