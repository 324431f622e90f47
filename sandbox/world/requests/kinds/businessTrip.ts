import { z } from 'zod';
import { dayText } from '../../../service/fields.ts';
import { addDays, type Day, daysBetween } from '../../days.ts';
import { eitherForm } from '../../eitherForm.ts';
import { getPerson } from '../../people.ts';
import { notFound, refuse } from '../../Refusal.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';
import {
  type Ticket,
  ticketFields,
  ticketRecord,
  type Visa,
  visaFields,
  visaRecord,
} from '../travel.ts';

/** Where people are sent, with the allowance for a day. */
export const TRIP_CITIES = [
  { id: 1, name: words('Jeddah', 'جدة'), allowance: 600 },
  { id: 2, name: words('Dammam', 'الدمام'), allowance: 500 },
  { id: 3, name: words('Abha', 'أبها'), allowance: 500 },
  { id: 4, name: words('Dubai', 'دبي'), allowance: 1200 },
  { id: 5, name: words('London', 'لندن'), allowance: 1800 },
];

const SERVICES = [
  { id: 1, text: words('Accommodation', 'السكن') },
  { id: 2, text: words('Transportation', 'المواصلات') },
  { id: 3, text: words('Food', 'الطعام') },
  {
    id: 4,
    text: words(
      'Car with driver from the airport and back to the hotel',
      'سيارة مع سائق من المطار إلى الفندق ذهابًا وإيابًا',
    ),
  },
];

export type TripFacts = {
  cityId: number;
  from: Day;
  to: Day;
  serviceIds: number[];
  ticket: Ticket | null;
  visa: Visa | null;
};

const findCity = (cityId: number) => TRIP_CITIES.find(({ id }) => id === cityId) ?? notFound();

const findServices = (ids: readonly number[]) => SERVICES.filter(({ id }) => ids.includes(id));

export const businessTrip = defineKind<TripFacts>({
  type: 'BusinessTripRequest',
  name: words('Business trip', 'رحلة عمل'),
  hasSecondApproval: true,
  form: defineForm({
    address: '/finance/employees/:id/business_trip_requests',
    root: 'business_trip_request',
    fields: z.object({
      business_trip_city_id: z.number(),
      leave_date: dayText,
      return_date: dayText,
      additions: z.array(z.number()),
      is_require_vacation_salary: z.boolean(),
      require_ticket: z.boolean(),
      ticket_info_attributes: ticketFields.optional(),
      is_re_entry_exit: z.boolean(),
      exit_reentry_info_attributes: visaFields.optional(),
    }),
    read: (_, __, form) => {
      const { leave_date: from, return_date: to } = form;
      if (to < from) refuse(words('The end lies before the start.', 'تاريخ النهاية يسبق البداية.'));
      return {
        cityId: findCity(form.business_trip_city_id).id,
        from,
        to,
        serviceIds: form.additions,
        ticket: (form.require_ticket && form.ticket_info_attributes) || null,
        visa: (form.is_re_entry_exit && form.exit_reentry_info_attributes) || null,
      };
    },
  }),
  period: ({ facts }) => facts,
  record: (world, request) => {
    const { cityId, from, to, serviceIds, ticket, visa } = request.facts;
    const { id, name, allowance } = findCity(cityId);
    const days = daysBetween(from, to) + 1;
    return {
      business_trip_city: { id, name },
      from_date: from,
      // The last day is returned under either of two names.
      ...eitherForm(request.id, { to_date: to }, { return_date: to }),
      number_of_days: days,
      resumption_date: addDays(to, 1),
      total_amount: days * allowance,
      additions: findServices(serviceIds),
      ...ticketRecord(getPerson(world, request.personId), ticket),
      is_re_entry_exit: visa !== null,
      exit_reentry_info: visa && visaRecord(visa),
    };
  },
  listedOnly: (_, { facts: { cityId, from, to, serviceIds } }) => {
    const { name } = findCity(cityId);
    return {
      business_trip_city: { name },
      city_name: name,
      from_date: from,
      leave_date: from,
      return_date: to,
      included_additions: findServices(serviceIds).map(({ text }) => ({ text })),
    };
  },
});
