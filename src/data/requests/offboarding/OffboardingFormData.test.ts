/*
 * Checks that the different structures in which the service sends offboarding options end up as
 * the same form data. One table varies the shape of the reasons, the other the place of the
 * constants in the answer.
 */
import { expect, test } from 'vitest';
import { normalizeOffboardingFormData } from './OffboardingFormData';

const nothing = { employee: [], employer: [] };
const contract = { key: 'contract', label: 'End of contract' };
const both = (...options: object[]) => ({ employee: options, employer: options });

// In the mixed list, the text serves as key and label, and the value 3 becomes the text '3'. The
// bare number 4, null and the empty record yield no option. A side that is null becomes an empty
// list.
test.each([
  ['nothing', undefined, nothing],
  [
    'a list for each side',
    { employee: [{ id: 7, name: 'Studies' }], employer: null },
    {
      employee: [{ key: '7', label: 'Studies' }],
      employer: [],
    },
  ],
  [
    'one list for both',
    ['moved', { value: 3 }, 4, null, {}],
    both({ key: 'moved', label: 'moved' }, { key: '3', label: '3' }),
  ],
  ['a record of names', { contract: 'End of contract' }, both(contract)],
])('offboarding reasons that are sent as %s', (_, termination_reasons, terminationReasons) => {
  expect(normalizeOffboardingFormData({ data: { termination_reasons } })).toEqual({
    employerFlowAllowed: false,
    probationEndDate: null,
    terminationTypes: nothing,
    terminationReasons,
  });
});

test.each([
  (constants: object) => ({ data: { constants } }),
  (constants: object) => ({ constants }),
  (constants: object) => ({ data: constants }),
])('the constants are found in each place where the service may put them', (wrap) => {
  const constants = {
    employer_flow_allowed: true,
    probation_end_date: '2026-04-01',
    termination_types: { employee: [contract] },
  };
  // The constants contain neither reasons nor types for the employer, so both are expected as
  // empty lists.
  expect(normalizeOffboardingFormData(wrap(constants))).toEqual({
    employerFlowAllowed: true,
    probationEndDate: '2026-04-01',
    terminationTypes: { employee: [contract], employer: [] },
    terminationReasons: nothing,
  });
});
