import { expect, test } from 'vitest';
import { TEAM_REQUEST_DATA } from '../../data/requests/TEAM_REQUEST_DATA';
import { getTeamRequestSections } from './getTeamRequestSections';

const custom = [
  { id: 7, type: 'Request', name_i18n: 'Parking space' },
  { id: 9, type: 'Request', name_i18n: 'Parking space' },
];
const loan = { id: null, type: 'LoanRequest', name_i18n: 'Loan' };

const outline = (...args: Parameters<typeof getTeamRequestSections>) =>
  getTeamRequestSections(...args).map(({ title, requests }) => [
    title,
    requests.map(({ key, isChecked }) => (isChecked ? [key] : key)),
  ]);

test('a section stays without kinds; those of the company stand apart, last', () => {
  const key = 'other-Request-9-1';
  expect(outline(TEAM_REQUEST_DATA, [...custom, loan], key)).toEqual([
    ['label.earned_salary', []],
    ['attendance', []],
    ['finance', ['finance-LoanRequest-loan-0']],
    ['hr', []],
    ['other', ['other-Request-7-0', [key]]],
  ]);
});

test('a catalogue with a section for others has it filled by them', () => {
  const other = { title: 'other', icon: 'clock', requests: [] } as const;
  expect(outline([other], custom)).toEqual([['other', ['other-Request-7-0', 'other-Request-9-1']]]);
  expect(outline([other], [])).toEqual([['other', []]]);
});
