/*
 * Checks the business trip form without drawing it. A returned request is taken over into form
 * values, which one test turns back into a request body and the other damages one field at a time
 * to see which fault is named.
 */
import { expect, test } from 'vitest';
import { tripForm } from './tripForm';

const returned = {
  business_trip_city: { id: 4, name: 'Dubai' },
  from_date: '2026-03-22',
  return_date: '2026-03-24',
  additions: [{ id: 1, text: 'Accommodation' }],
  require_ticket: true,
  ticket_info: {
    leaving_date: '2026-03-22',
    returning_date: '2026-03-24',
    family_details: [{ id: 3, name: 'Noor' }],
  },
  exit_reentry_info: { entry_type: 'Single', period: 2, apply_date: '2026-03-19' },
};

/**
 * Built in the order of a real edit: empty values first, then the stored ones over them.
 */
const trip = {
  ...tripForm.empty,
  ...tripForm.takeOver(returned),
  reason: '',
  kept: [],
  picked: [],
};

test('a returned trip is filed again as it was', () => {
  // The stored period 2 is expected as the text '2'. The empty reason becomes undefined, which
  // toEqual treats like a missing key.
  expect(tripForm.getBody(trip, [])).toEqual({
    business_trip_request: {
      business_trip_city_id: 4,
      leave_date: '22 March, 2026',
      return_date: '24 March, 2026',
      additions: [1],
      is_require_vacation_salary: false,
      require_ticket: true,
      ticket_info_attributes: {
        leaving_date: '22 March, 2026',
        returning_date: '24 March, 2026',
        include_user: false,
        family_detail_ids: [3],
      },
      is_re_entry_exit: true,
      exit_reentry_info_attributes: {
        entry_type: 'Single',
        period: '2',
        apply_date: '19 March, 2026',
        include_user: false,
      },
      attachments: [],
    },
  });
});

// Each row changes the valid trip from 22 to 24 March. Ending on 21 March fails and ending on 22
// March passes, so one-day trips are allowed. Blank ticket or visa fields count only while that
// part is wanted.
test.each([
  [{ city: null }, 'kindly_select_a_destination'],
  [{ from: '' }, 'kindly_select_from_date'],
  [{ to: '' }, 'kindly_select_end_date'],
  [{ to: '2026-03-21' }, 'end_date_should_be_greater_than_start_date'],
  [{ to: '2026-03-22' }, undefined],
  [{ departure: '' }, 'Kindly_select_departure_date'],
  [{ returning: '' }, 'Kindly_select_returen_date'],
  [{ departure: '', wantsTicket: false }, undefined],
  [{ visaPeriod: '' }, 'Kindly_select_visa_period'],
  [{ visaPeriod: '', wantsVisa: false }, undefined],
])('%o is kept back: %s', (changes, fault) => {
  expect(tripForm.findFault?.({ ...trip, ...changes })).toBe(fault);
});
