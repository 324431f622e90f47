import { z } from 'zod';
import { dayText } from '../../../service/fields.ts';
import type { Day } from '../../days.ts';
import { getPerson, subordinatesOf } from '../../people.ts';
import { refuse } from '../../Refusal.ts';
import { words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';
import { requestPerson } from '../requestPeople.ts';

export type DelegationFacts = { delegatorId: number; from: Day; to: Day };

export const delegation = defineKind<DelegationFacts>({
  type: 'DelegationRequest',
  name: words('Delegation', 'تفويض'),
  isOffered: (world, person) => subordinatesOf(world, person).length > 0,
  form: defineForm({
    address: '/employees/:id/delegation_requests',
    root: 'delegation_request',
    fields: z.object({ delegator_id: z.number(), from_date: dayText, to_date: dayText }),
    read: (world, person, { delegator_id, from_date: from, to_date: to }) => {
      if (to < from) refuse(words('The end lies before the start.', 'تاريخ النهاية يسبق البداية.'));
      if (delegator_id === person.id) {
        refuse(words('Nobody delegates to themselves.', 'لا يمكن تفويض الموظف نفسه.'));
      }
      return { delegatorId: getPerson(world, delegator_id).id, from, to };
    },
  }),
  period: ({ facts }) => facts,
  record: (world, { facts }) => ({
    delegator: requestPerson(getPerson(world, facts.delegatorId)),
    from_date: facts.from,
    to_date: facts.to,
  }),
  listed: ['from_date', 'to_date'],
});
