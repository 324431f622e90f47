/*
 * Checks, for several permission lists, which approver scopes are offered, in what order, and
 * which is the default.
 */
import { expect, test } from 'vitest';
import { extraDataList, getDefaultApproverScope } from './approverScopes';

// When no scope is recognised as it stands, the first permission decides: swapping `group` and
// `subordinates` changes the default, not the options.
test.each<[scopes: string[] | undefined, options: string, chosen: string]>([
  [undefined, 'myself,myself_subordinates,all', 'myself'],
  [['all'], 'all,myself,myself_subordinates', 'all'],
  [['myself_subordinates', 'myself'], 'myself,myself_subordinates', 'myself'],
  [['subordinates', 'group'], 'myself_subordinates', 'myself_subordinates'],
  [['group', 'subordinates'], 'myself_subordinates', 'group'],
  [['group'], 'myself', 'group'],
])('permissions for %j offer %s', (scopes, options, chosen) => {
  const { selections } = extraDataList('claimReport', scopes).approvers;
  expect(selections.map(({ value }) => value).join()).toBe(options);
  expect(getDefaultApproverScope(scopes)).toBe(chosen);
});
