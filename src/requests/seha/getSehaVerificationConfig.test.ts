import { expect, test } from 'vitest';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { getSehaVerificationConfig } from './getSehaVerificationConfig';

test.each([
  // "in_progress" is a check that ended without a result, "pending" one that still runs.
  ['in_progress', 'seha_not_verified', undefined],
  ['pending', 'seha_list_in_progress', undefined],
  ['Verified', 'seha_list_verified', IconEnum.CircleCheckSolid],
  ['approved', undefined, undefined],
])('a leave whose check is "%s"', (status, labelKey, iconLeading) => {
  const badge = getSehaVerificationConfig(status);
  expect([badge?.labelKey, badge?.iconLeading]).toEqual([labelKey, iconLeading]);
});
