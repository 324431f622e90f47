/*
 * Defines the request that ends somebody's employment, together with the options its form offers.
 * `offboardingConstants` turns the lists below into keys and labels, the form sends back the
 * chosen keys, and `record` uses `nameOf` to find the labels for them. The facts hold only keys,
 * so a key that is removed from the lists loses its label in existing requests too.
 */
import { z } from 'zod';
import { today } from '../../attendance.ts';
import type { Day } from '../../days.ts';
import type { Person } from '../../people.ts';
import { probationOf } from '../../profiles/contracts.ts';
import { refuse } from '../../Refusal.ts';
import type { World } from '../../World.ts';
import { type Words, type Written, words } from '../../words.ts';
import { defineForm, defineKind } from '../RequestKind.ts';

type Options = Record<string, Words>;

/**
 * Kept apart from `TYPES` because it is offered only while the probation lasts, and then to both
 * sides.
 */
const PROBATION: Options = { on_probation: words('During probation', 'خلال فترة التجربة') };
const TYPES = {
  employee: {
    resignation: words('Resignation', 'استقالة'),
    end_of_contract: words('End of contract', 'انتهاء العقد'),
    retirement: words('Retirement', 'تقاعد'),
  },
  employer: {
    end_of_contract: words('End of contract', 'انتهاء العقد'),
    dismissal: words('Dismissal', 'فصل'),
  },
};
const REASONS = {
  employee: {
    better_offer: words('A better offer', 'عرض أفضل'),
    studies: words('Further studies', 'إكمال الدراسة'),
    personal: words('Personal reasons', 'أسباب شخصية'),
    article_81: words(
      'Termination by the employee for one of the cases in article 81',
      'إنهاء العقد من جانب الموظف لإحدى الحالات الواردة في المادة 81',
    ),
  },
  employer: {
    performance: words('Performance', 'الأداء'),
    restructuring: words('Restructuring', 'إعادة هيكلة'),
  },
};
const INITIATORS = {
  employee: words('Employee', 'الموظف'),
  employer: words('Employer', 'جهة العمل'),
};
/**
 * Looks through the lists in order and takes the first that has the key. `end_of_contract` is in
 * both lists of `TYPES`, so the employee's label is used for either side and the two must stay
 * alike. `PROBATION` is added so that `on_probation` keeps its label after the probation has
 * ended. Without a key, or with an unknown one, there is no label.
 */
const nameOf = (lists: Record<string, Options>, key: string | undefined) =>
  key && Object.values({ PROBATION, ...lists }).find((options) => options[key])?.[key];

const toOptions = (options: Options) =>
  Object.entries(options).map(([key, label]) => ({ key, label }));

/** The options of the form that ends somebody's employment. */
export function offboardingConstants(world: World, viewer: Person, person: Person) {
  const { end_date } = probationOf(person);
  // The last day of the probation still counts as part of it.
  const isOnProbation = end_date >= today(world);
  const probation = isOnProbation ? PROBATION : {};
  return {
    employer_flow_allowed: viewer.id !== person.id,
    probation_end_date: isOnProbation ? end_date : null,
    termination_types: {
      employee: toOptions({ ...TYPES.employee, ...probation }),
      employer: toOptions({ ...TYPES.employer, ...probation }),
    },
    termination_reasons: {
      employee: toOptions(REASONS.employee),
      employer: toOptions(REASONS.employer),
    },
  };
}

const fields = z.object({
  initiator: z.enum(['employee', 'employer']),
  last_working_day: z.iso.date(),
  termination_details: z.string().min(1),
  termination_type: z.string(),
  termination_reason: z.string().optional(),
  regrettable_departure: z.boolean().optional(),
  eligible_for_rehire: z.boolean().optional(),
  communication_date: z.iso.date().optional(),
});

/**
 * The form gives plain text for the details, while the facts allow whatever `Written` does.
 */
export type OffboardingFacts = Omit<z.output<typeof fields>, 'termination_details'> & {
  termination_details: Written;
};

export const offboarding = defineKind<OffboardingFacts>({
  type: 'OffboardingRequest',
  name: words('Offboarding', 'إنهاء خدمة'),
  hasSecondApproval: true,
  form: defineForm({
    address: '/employees/:id/offboarding_requests',
    root: 'offboarding_request',
    fields,
    read: (world, _, facts) => {
      const earliest: Day = facts.communication_date ?? today(world);
      // The last day must come after the day of the notice, or after today if none is given: with
      // notice on the 1st, the 1st is refused and the 2nd passes. Comparing the texts works
      // because ISO dates sort in calendar order.
      if (facts.last_working_day <= earliest) {
        refuse(words('The last day lies too early.', 'آخر يوم عمل مبكر جدًا.'));
      }
      return facts;
    },
  }),
  record: (_, { facts }) => ({
    ...facts,
    initiator_i18n: INITIATORS[facts.initiator],
    termination_type_i18n: nameOf(TYPES, facts.termination_type),
    termination_reason_i18n: nameOf(REASONS, facts.termination_reason),
  }),
  listed: ['termination_type', 'termination_type_i18n', 'last_working_day'],
});
