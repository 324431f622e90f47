/*
 * Compares the route names in the app's route table with the names quoted in the end-to-end
 * openings, both read as text, and reports routes that neither the openings nor `ELSEWHERE`
 * mention.
 */
import { expect, test } from 'vitest';
import { readModules } from './readModules.ts';

const ELSEWHERE: Readonly<Record<string, string>> = {
  BottomTabs: 'each of its tabs is opened',
  PeakHoursAttendanceScreen: 'e2e/firstGeneration/firstGenerationOpenings.ts opens it',
};

const readCode = (file: string) => readModules(file).map(({ code }) => code)[0] ?? '';

test('journeys open every route of the app', () => {
  const routes = readCode('src/navigation/stacks/appRoutes.ts').matchAll(/^ {2}(\w+): \{/gm);
  const names = [...routes].map(([, name = '']) => name);
  // Without this, a pattern that matches nothing would let the last check pass.
  expect(names).toContain('BottomTabs');
  const openings = readCode('e2e/openings.ts');
  const missing = names.filter((name) => !openings.includes(`'${name}'`) && !ELSEWHERE[name]);
  expect(missing, 'Open them in e2e/openings.ts, or say in this test why not').toEqual([]);
});
