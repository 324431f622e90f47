/*
 * Shows a switch for a flight ticket and, while it is on, the two days and the travelling family
 * members. The values belong to the caller: each field reports only its own key through `set`,
 * which has to merge it into the ticket. The family members are loaded by a component of their
 * own, which is mounted only while a ticket is wanted.
 */
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { useAnswer } from '@/core/store/useAnswer';
import { getFamilyMembers } from '@/data/requests/businessTrip/businessTripRequestActions';
import { images } from '@/design-system/images/images';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoicesField } from './ChoicesField';
import { DayField } from './DayField';
import { FormSwitch } from './FormSwitch';
import type { TicketValues } from './ticketValues';

type Props = {
  ticket: TicketValues;
  set: (changes: Partial<TicketValues>) => void;
  employeeId: number;
  /** Placeholder of the field for the family members who travel too. */
  membersPlaceholder: string;
};

/** Optional fields for a flight ticket. */
export function TicketFields({ ticket, set, employeeId, membersPlaceholder }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <FormSwitch
        title={t('flightTicket')}
        checked={ticket.wantsTicket}
        onChange={(wantsTicket) => set({ wantsTicket })}
      />
      {ticket.wantsTicket ? (
        <>
          <DayField
            label="departureDate"
            day={ticket.departure}
            onChange={(departure) => set({ departure })}
          />
          <DayField
            label="returnDate"
            day={ticket.returning}
            near={ticket.departure}
            onChange={(returning) => set({ returning })}
          />
          <Travellers
            ticket={ticket}
            set={set}
            employeeId={employeeId}
            membersPlaceholder={membersPlaceholder}
          />
        </>
      ) : null}
    </>
  );
}

/**
 * Kept apart from `TicketFields` because a hook can't be called conditionally: here, the query
 * starts only once the switch is on.
 */
function Travellers({ ticket, set, employeeId, membersPlaceholder }: Props) {
  const { t } = useTranslation();
  const family = useAnswer(getFamilyMembers, { employee_id: employeeId });
  // True only if the first load failed. After a failed refetch, the members that are already known
  // can still be chosen.
  if (family.isLoadingError) {
    return <LoadFailure isSmall error={family.error} onRetry={() => void family.refetch()} />;
  }
  // The options are an empty list until the answer arrives, while `selected` already shows the
  // travellers taken from the ticket.
  return (
    <ChoicesField
      label={t('members')}
      placeHolder={membersPlaceholder}
      icon={images.heart}
      options={(family.data?.data?.family_details ?? []).map(({ id, name_i18n }) => ({
        value: id,
        label: name_i18n,
      }))}
      selected={ticket.travellers}
      onChange={(travellers) => set({ travellers })}
    />
  );
}
