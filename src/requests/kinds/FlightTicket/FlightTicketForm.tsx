/*
 * Runs the ticket request as two steps over one form state: first the traveller and the
 * dependents, then the flight and an optional leave. `step` selects the fields, the form's
 * settings and what the main button does: `proceed` on the first step, `submit` on the second.
 * Going back from the second step returns to the first instead of closing the screen. When the
 * ticket accompanies a leave (`leaveToFile`), the entered values are kept as a draft on leaving,
 * and no leave can be picked.
 */
import { usePreventRemove } from '@react-navigation/native';
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useDraft } from '@/core/session/useDraft';
import { useAnswer } from '@/core/store/useAnswer';
import { getLeaveRequestData } from '@/data/requests/flightTicket/flightTicketRequestActions';
import type { NewFlightTicketRequestData } from '@/data/requests/flightTicket/NewFlightTicketRequestData';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { StepView } from '@/platform/stepView';
import { NoticeCard } from '../../form/NoticeCard';
import { narrowControl } from '../../form/narrowControl';
import { RequestForm } from '../../form/RequestForm';
import type { RequestFormProps } from '../../form/RequestFormSettings';
import { useRequestForm } from '../../form/useRequestForm';
import { DependentDataComponent } from './DependentDataComponent';
import { FlightDetailsScreen } from './FlightDetailsScreen';
import { type EnteredTicket, type FlightStep, getFlightForm } from './flightForm';
import { LeaveRequestComponent } from './LeaveRequestComponent';
import { TicketBalanceInfo } from './TicketBalanceInfo';
import { TravelerInfoScreen } from './TravelerInfoScreen';

/**
 * Navigation action types that count as "back". Other types, such as a reset or a jump to another
 * screen, aren't caught by the step logic.
 */
const BACK = new Set(['GO_BACK', 'POP']);

type Props = Pick<RequestFormProps, 'params'> & {
  offer: NewFlightTicketRequestData;
  /** The query for the offer. */
  query: NonNullable<ComponentProps<typeof RequestForm>['needs']>[number];
};

export function FlightTicketForm({ params, offer, query }: Props) {
  const { t } = useTranslation();
  // Also the `key` of `RequestForm`, so each change of step mounts it anew and drops its internal
  // state. The entered values survive, because `useRequestForm` is called out here.
  const [step, setStep] = useState<FlightStep>('traveler');
  const { leaveToFile } = params;
  const ticketDraft = leaveToFile?.ticketDraft;
  // The hook needs a key on every render, hence the fallback 'ticket'. Nothing is written under
  // that fallback here, since `keep` does nothing without a `ticketDraft`.
  const [entered, keepEntered] = useDraft<EnteredTicket>(ticketDraft ?? 'ticket', {});
  // The settings are built on each render from the current step and the kept draft, so the form
  // follows `step` without a separate update.
  const form = useRequestForm(getFlightForm(offer, step, leaveToFile, entered), { params });
  const { values, set } = form;
  // `no_balance_left` disables the button on both steps, while `never_enrolled` alone only warns.
  // When both are set, the balance is hidden too.
  const { never_enrolled, no_balance_left, ticket_balance: balance } = offer;
  const isFirst = step === 'traveler';
  // Gets no employee id on the first step or when the ticket comes with a leave, as the list isn't
  // needed there. Until the list has loaded, `isLeaveGone` is undefined and the link is submitted
  // unchanged. With leaves 12 and 15 and a linked leave 14 it is true, so null is submitted
  // instead; an empty list gives the same result.
  const leaves = useAnswer(
    getLeaveRequestData,
    isFirst || leaveToFile ? undefined : form.employeeId,
  ).data?.data?.requests;
  // A leave that was cancelled meanwhile is no longer shown, and so isn't linked either.
  const isLeaveGone = leaves?.every(({ sequential_id }) => sequential_id !== values.linkedLeave);
  // `dispatch` repeats a navigation action that the guard below has stopped, and `addListener`
  // reports when the screen is about to be removed.
  const { dispatch, addListener } = useAppNavigation();
  // Only "back" returns to the first step; any other navigation leaves the form.
  usePreventRemove(!isFirst && form.progress === 'open', ({ data: { action } }) => {
    // By now the removal has been stopped, so an action that isn't "back" must be dispatched again
    // or the employee would be stuck on this screen. The same action object is passed, which lets
    // React Navigation recognise it and not ask a second time. The guard is off on the first step
    // and once `progress` is no longer 'open', so the screen can then close normally.
    if (BACK.has(action.type)) setStep('traveler');
    else dispatch(action);
  });
  // Keeps the entered ticket while the employee goes back to change the leave.
  const keep = useEffectEvent(() => ticketDraft && keepEntered(values));
  // `keep` is an effect event, so it reads the latest values although the listener isn't
  // registered again when they change. Returning the result of `addListener` removes the listener
  // on unmount.
  useEffect(() => addListener('beforeRemove', () => void keep()), [addListener]);
  return (
    <StepView step={isFirst ? 0 : 1} style={layoutSharedStyles.flex}>
      <RequestForm
        key={step}
        // A ticket is always a new request, so corrections asked for in an earlier one aren't
        // shown.
        form={{ ...form, request: undefined }}
        needs={[query]}
        hasReason={false}
        hasAttachments={false}
        submitText={isFirst ? t('next') : t('submit')}
        isSubmitDisabled={!!no_balance_left}
        onBack={isFirst ? null : () => setStep('traveler')}
        onSubmit={() =>
          void (isFirst
            ? form.proceed(() => setStep('flight'))
            : form.submit(isLeaveGone ? { linkedLeave: null } : {}))
        }
        notice={
          <>
            {never_enrolled ? (
              <NoticeCard
                kind="warning"
                description={t('communication.you_are_not_enrolled_in_any_policy')}
              />
            ) : null}
            {no_balance_left ? (
              <NoticeCard
                kind="error"
                description={t(
                  'communication.no_flight_tickets_left._you_cant_proceed_with_the_ticket_request.',
                )}
              />
            ) : null}
          </>
        }
      >
        {isFirst ? (
          <>
            {balance && !(never_enrolled && no_balance_left) ? (
              <TicketBalanceInfo balance={balance} />
            ) : null}
            <TravelerInfoScreen control={narrowControl(form.control)} />
            <DependentDataComponent
              offer={offer}
              dependantData={values.dependents}
              setDependantData={(dependents) => set({ dependents })}
            />
          </>
        ) : (
          <>
            <FlightDetailsScreen
              control={narrowControl(form.control)}
              offer={offer}
              isRoundTripOn={values.isRoundTrip}
              setIsRoundTripOn={(isRoundTrip) => set({ isRoundTrip })}
            />
            {leaveToFile ? null : (
              <LeaveRequestComponent
                userId={form.employeeId}
                selectedLeaveRequest={values.linkedLeave}
                onSelectedLeaveRequest={(linkedLeave) => set({ linkedLeave })}
              />
            )}
          </>
        )}
      </RequestForm>
    </StepView>
  );
}
