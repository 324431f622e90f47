/*
 * Loads the choices for the business trip form and sends the finished request. Both loads take the
 * employee's id but place it differently: the cities take it as a filter, the family members as
 * part of the path. Creating and updating share one address and one body shape.
 */
import { apiGet } from '@/core/http/handleApi';
import { createRequestLoad, createSubmissionPair } from '../slices/createRequestAction';

type OfEmployee = { employee_id: number };
export type BusinessTripCity = { id: number; name: string };

/**
 * The answer may come without `data` or `cities`, so readers must allow for both.
 */
export const getBusinessTripCities = createRequestLoad(
  'businessTripRequest/getBusinessTripCities',
  ({ employee_id }: OfEmployee) =>
    apiGet<{ data?: { cities?: BusinessTripCity[] } }>('/business_trip_cities', {
      template: 'public',
      filters: { employee_id },
    }),
  { isQuiet: true },
);

/** Family members who may travel along; loaded by every form that books a ticket. */
export const getFamilyMembers = createRequestLoad(
  'businessTripRequest/getFamilyMembers',
  ({ employee_id }: OfEmployee) =>
    apiGet<{ data?: { family_details?: { id: number; name_i18n: string }[] } }>(
      `/employees/${employee_id}/family_details/`,
      { template: 'public' },
    ),
  { isQuiet: true },
);

/**
 * For employee 7 the address is `/finance/employees/7/business_trip_requests`.
 */
export const [submitBusinessTripRequest, updateBusinessTripRequest] = createSubmissionPair<{
  business_trip_request: object;
}>(
  {
    create: 'businessTripRequest/submitBusinessTripRequest',
    update: 'businessTripRequest/updateBusinessTripRequest',
  },
  (employeeId) => `/finance/employees/${employeeId}/business_trip_requests`,
  { titles: { refused: 'none' } },
);
