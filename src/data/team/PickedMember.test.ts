/*
 * Checks that both converters to `PickedMember` fall back to the alternative fields.
 */
import { expect, test } from 'vitest';
import { getPickedMemberFromEmployee, getPickedMemberFromMember } from './PickedMember';

test('a picked employee keeps name, title and photo, whichever fields they arrive in', () => {
  // The empty `full_name_en` has to be passed over, which `??` would not do.
  const employee = { id: 1, full_name_en: '', name: 'Sara', job_title: { name_i18n: 'Designer' } };
  expect(getPickedMemberFromEmployee(employee)).toMatchObject({
    name: 'Sara',
    job_title_i18n: 'Designer',
  });
  expect(getPickedMemberFromMember({ id: 2, avatar: 'a.png' }).avatar_thumb).toBe('a.png');
});
