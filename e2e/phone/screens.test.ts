/*
 * Opens a list of screens one after another on a manager's phone, once per generation of the
 * design. The texts of the home screen serve as a reference, since a route that fails to open
 * could leave home in place.
 */
import { expect, test } from './phoneTest.ts';

/** The tabs, and the screens that people open most. */
const ROUTES = [
  'AttendanceScreen',
  'RequestsTabsScreen',
  'SpendTabScreen',
  'MoreScreen',
  'ProfileScreen',
  'PersonalScreen',
  'SalaryAndFinancialScreen',
  'PaySlipsScreen',
  'LeavesScreen',
  'DocumentsScreen',
  'RequestsV2CreateScreen',
  'NotificationScreenV2',
  'TeamScreenV2',
  'AssetsScreen',
];

for (const isFirstGeneration of [false, true])
  test(`every tab and ten more screens open${isFirstGeneration ? ', first generation' : ''}`, async ({
    openPhone,
    world,
  }) => {
    const phone = await openPhone({ role: 'manager', isFirstGeneration });
    await phone.sees('Home');
    const home = await phone.rest();
    const { id } = world.people.manager;
    for (const route of ROUTES) {
      const texts = await phone.openScreen(route, { user: { id } });
      // Soft expectations let the loop go on, so one run reports every broken route.
      expect.soft(texts.length, `texts on ${route}: ${texts}`).toBeGreaterThan(5);
      expect.soft(texts, `${route} in the place of home`).not.toEqual(home);
    }
  });
