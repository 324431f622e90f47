/*
 * Checks which kinds the catalogue offers, how it groups them and what a search leaves. The tests
 * use the real section data and translations, so a change to either can change the expected
 * labels.
 */
import { expect, test } from 'vitest';
import { REQUESTS_CREATE_SECTIONS_DATA } from '@/data/requests/REQUESTS_CREATE_SECTIONS_DATA';
import { t } from '@/i18n/i18n';
import { getCatalogueSections } from './getCatalogueSections';

const builtIn = REQUESTS_CREATE_SECTIONS_DATA.flatMap(({ items }) =>
  items.map(({ requestType }) => ({ id: null, type: requestType, name_i18n: '' })),
);
/**
 * The second kind has no name, so no expected list contains it.
 */
const custom = [
  { id: 5, type: 'Request', name_i18n: 'Parking space' },
  { id: 6, type: 'Request', name_i18n: '' },
];

/**
 * Reduces each section to its label and the labels of its entries. Headers, which have no
 * `requestType`, are left out.
 */
const outline = (types: Parameters<typeof getCatalogueSections>[1], search = '') =>
  getCatalogueSections(t, types, search).map(({ label, items }) => [
    label,
    items.flatMap((item) => ('requestType' in item ? [item.label] : [])),
  ]);

test('a search shows only matching kinds and no empty sections', () => {
  // The spaces and capitals show that the search ignores both.
  expect(outline([...builtIn, ...custom], ' LEA ')).toEqual([
    ['All', ['Leave', 'Leave resumption', 'Asset Clearance']],
    ['HR', ['Leave', 'Leave resumption', 'Asset Clearance']],
  ]);
  // Section 1 is "HR", and its item 0 is the header, so item 3 is the third match, "Asset
  // Clearance". Counted from 0, its "lea" starts at 7.
  expect(getCatalogueSections(t, builtIn, 'lea')[1]?.items[3]).toMatchObject({
    highlightFromIndex: 7,
    highlightLength: 3,
  });
});

test('only kinds that the employee may file are offered, custom ones under their name', () => {
  const types = [{ type: 'LoanRequest', name_i18n: '' }, ...custom];
  expect(outline([...types, { id: null, type: 'Unheard', name_i18n: 'Unheard' }])).toEqual([
    ['All', ['Loan', 'Parking space']],
    ['Finance', ['Loan']],
    ['Custom', ['Parking space']],
  ]);
  // "All" remains even when nothing can be filed.
  expect(outline([])).toEqual([['All', []]]);
});
