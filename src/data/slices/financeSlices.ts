/*
 * Declares the state for requests that involve money or travel: business trips, exit and re-entry
 * visas, expense claims, loans, flights and settlements. Lists that fill a form are kept from the
 * answers, while submissions and updates mostly have empty entries and store nothing. The two
 * settlement reducers get starting values only.
 */
import { createAnswerReducer } from '@/core/store/createAnswerReducer';

/**
 * Both levels are optional, because an answer may come without family details.
 */
type Family = { data?: { family_details?: { id: number; name_i18n: string }[] } };

/**
 * Cities and family members are loaded with `flag: null`, so `fetching` is not named for them and
 * stays tied to the submissions.
 */
export const businessTripRequest = createAnswerReducer(
  { fetching: false, cities: [], familyData: [] },
  {
    'businessTripRequest/getBusinessTripCities': { flag: null, keep: { cities: 'data.cities' } },
    'businessTripRequest/getFamilyMembers': {
      flag: null,
      keep: {
        // Turns family members into options for a picker: `{ id: 7, name_i18n: 'Son' }` becomes `{
        // label: 'Son', value: 7 }`. Without `family_details` the result is `undefined`, not an
        // empty list.
        familyData: ({ data }: Family) =>
          data?.family_details?.map(({ id, name_i18n }) => ({ label: name_i18n, value: id })),
      },
    },
    'businessTripRequest/submitBusinessTripRequest': {},
    'businessTripRequest/updateBusinessTripRequest': {},
  },
);

export const exitReEntryRequest = createAnswerReducer(
  { fetching: false },
  {
    'exitReentryVisaRequest/submitExitReentryVisaRequest': {},
    'exitReentryVisaRequest/updateExitReentryVisaRequest': {},
  },
);

export const expenseClaimRequest = createAnswerReducer(
  { fetching: false },
  {
    'expenseClaimRequest/submitExpenseClaimRequest': {},
    'expenseClaimRequest/updateExpenseClaimRequest': {},
  },
);

export const loanRequest = createAnswerReducer(
  { fetching: false, loan_types: [] },
  {
    'loanRequest/loanTypesLoad': { flag: null, keep: { loan_types: 'data.loan_types' } },
    'loanRequest/loanRequestPost': {},
    'loanRequest/updateLoanRequest': {},
  },
);

/**
 * This state has no common `fetching` field, so each entry names its own flag. That keeps requests
 * that overlap apart: the end of one does not look like the end of another. Creating a request
 * also keeps its answer, unlike the other submissions here.
 */
export const flightRequest = createAnswerReducer(
  {
    fetchingNewFlightRequestData: false,
    fetchingTravelDestinationData: false,
    fetchingCreateFlightRequestData: false,
    fetchingLeaveRequestData: false,
    fetchingSequentialRequestData: false,
    newFlightRequestData: {},
    travelDestinationData: {},
    createFlightRequestData: {},
    leaveRequestData: {},
    sequentialRequestData: {},
  },
  {
    'flightTicketRequest/getNewFlightTicketRequest': {
      flag: 'fetchingNewFlightRequestData',
      keep: { newFlightRequestData: 'data' },
    },
    'flightTicketRequest/getTravelDestinationsRequest': {
      flag: 'fetchingTravelDestinationData',
      keep: { travelDestinationData: 'data' },
    },
    'flightTicketRequest/createNewFlightRequest': {
      flag: 'fetchingCreateFlightRequestData',
      keep: { createFlightRequestData: 'data' },
    },
    'flightTicketRequest/getLeaveRequestData': {
      flag: 'fetchingLeaveRequestData',
      keep: { leaveRequestData: 'data' },
    },
  },
);

/**
 * Null means that nothing has been loaded, which differs from an empty or zero result.
 */
export const finalSettlementRequest = createAnswerReducer({
  fetching: false,
  data: null,
  fetchingEndOfService: false,
  endOfServiceData: null,
  fetchingManualRemarks: false,
  manualRemarks: null,
});

export const vacationSettlementRequest = createAnswerReducer({
  fetchingVacationPayrunDetails: false,
  vacationPayrunDetails: null,
  fetchingManualRemarks: false,
  manualRemarks: null,
});
