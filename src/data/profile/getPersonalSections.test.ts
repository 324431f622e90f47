/*
 * Guards the telephone row against calling codes and numbers that the service sends as numbers.
 */
import { expect, it } from 'vitest';
import { getPersonalSections } from './getPersonalSections';

it('a calling code and phone number that arrive as numbers are joined, not added', () => {
  const profile = { country_phone_code: 966, telephone: 555000111 } as object;
  const [general] = getPersonalSections(profile);
  const [, number] = general?.rows.find(([title]) => title === 'telephone') ?? [];
  // Added up, the two would give 555001077.
  expect(number).toContain('966555000111');
});
