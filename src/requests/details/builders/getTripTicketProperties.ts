/*
 * Builds the rows of a trip's ticket: the two dates, then one badge for each family member. Only
 * the dates pass through `withDashes`. The row of the family members is left out if there are
 * none.
 */
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';
import { withDashes } from '../properties/withValues';

/** Facts about the flight ticket that goes with another request, such as a business trip. */
export function getTripTicketProperties(
  ticket: TravelNeeds['ticket_info'] | undefined,
): RequestDetailsProperty[] {
  // A missing ticket and a null list both count as no family members.
  const travellers = ticket?.family_details ?? [];
  return [
    ...withDashes([
      { type: 'date', labelKey: 'departureDate', value: ticket?.leaving_date },
      { type: 'date', labelKey: 'returnDate', value: ticket?.returning_date },
    ]),
    ...(travellers.length > 0
      ? [
          {
            type: 'badges',
            labelKey: 'familyMembers',
            badges: travellers.map(({ name }) => ({ text: name ?? '' })),
          } as const,
        ]
      : []),
  ];
}
