/*
 * Checks which sections come out, in which order, and which keys their kinds get, both with the
 * real catalogue and with a catalogue of one section.
 */
import { expect, test } from 'vitest';
import { TEAM_REQUEST_DATA } from '../../data/requests/TEAM_REQUEST_DATA';
import { getTeamRequestSections } from './getTeamRequestSections';

/**
 * The same name twice: only the ids and places tell the two apart.
 */
const custom = [
  { id: 7, type: 'Request', name_i18n: 'Parking space' },
  { id: 9, type: 'Request', name_i18n: 'Parking space' },
];
/**
 * The expected key contains "loan", not "Loan", because the label comes from the catalogue.
 */
const loan = { id: null, type: 'LoanRequest', name_i18n: 'Loan' };

/**
 * Reduces each section to its title and keys. The checked kind stands in an array of its own.
 */
const outline = (...args: Parameters<typeof getTeamRequestSections>) =>
  getTeamRequestSections(...args).map(({ title, requests }) => [
    title,
    requests.map(({ key, isChecked }) => (isChecked ? [key] : key)),
  ]);

test('empty sections stay, and kinds defined by the company form a last section', () => {
  // Here 9 is the id and 1 the place within the section.
  const key = 'other-Request-9-1';
  expect(outline(TEAM_REQUEST_DATA, [...custom, loan], key)).toEqual([
    ['label.earned_salary', []],
    ['attendance', []],
    ['finance', ['finance-LoanRequest-loan-0']],
    ['hr', []],
    ['other', ['other-Request-7-0', [key]]],
  ]);
});

test('kinds defined by the company go to the section "other" if the catalogue has one', () => {
  const other = { title: 'other', icon: 'clock', requests: [] } as const;
  expect(outline([other], custom)).toEqual([['other', ['other-Request-7-0', 'other-Request-9-1']]]);
  expect(outline([other], [])).toEqual([['other', []]]);
});
