/*
 * Draws a trip's destination as a route, taking the request's own city name before the city
 * record's, and gives no route without either.
 */
import type { ReactNode } from 'react';
import type { RequestItemFacts } from '../../lists/RequestsListItem/RequestItemFacts';
import { RouteText } from '../../lists/RequestsListItem/RouteText';

export function drawTripRoute({ request }: RequestItemFacts): ReactNode {
  const { city_name, business_trip_city, leave_date, return_date } = request;
  const to = city_name || business_trip_city?.name;
  return to && <RouteText to={to} isThereAndBack={leave_date === return_date} />;
}
