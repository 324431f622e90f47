/*
 * Draws the route of a flight for its entry in a list, or an empty string without a destination.
 */
import type { ReactNode } from 'react';
import type { RequestItemFacts } from '../../lists/RequestsListItem/RequestItemFacts';
import { RouteText } from '../../lists/RequestsListItem/RouteText';

export function drawFlightRoute({ request }: RequestItemFacts): ReactNode {
  const { origin_airport, destination_airport, destination } = request.travel_destinations ?? {};
  const target = destination_airport ?? destination;
  // `||` also passes over an empty code, which `??` would keep.
  const to = target?.code || target?.name_i18n;
  if (!to) return '';
  return <RouteText from={origin_airport?.code} to={to} isThereAndBack={!!request.round_trip} />;
}
