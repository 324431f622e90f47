import type { Page } from '@playwright/test';
import type { JourneyWorld } from '../world.ts';
import { inRequests, named, type Writes } from './Write.ts';

/** Activates earned salary: without that, people are first led to activate it. */
async function openWageAccess(world: JourneyWorld) {
  await world.patch({ set: { people: { wageAccess: { wageAccess: { isRegistered: true } } } } });
  return { request_type: 'EwaRequest', user_id: world.people.wageAccess.id };
}

async function askForCode(world: JourneyWorld) {
  await world.patch({ set: { companies: { wahat: { wageAccess: { isAbsherEnabled: true } } } } });
  return {};
}

async function fillRequest(page: Page) {
  await page.getByLabel('Request amount').fill('1001');
  await page.getByLabel('Add a reason').fill('The car broke down');
  await page.getByRole('checkbox').click();
}

async function typeCode(page: Page, world: JourneyWorld) {
  await page.getByLabel('Verify identity 1').click();
  await page.keyboard.type(await world.code(), { delay: 30 });
}

/** Earned salary, which is paid before the end of the month. */
export const wageWrites: Writes = {
  'a request for earned salary': {
    who: 'wageAccess',
    route: 'RequestSubmissionScreen',
    getParams: openWageAccess,
    fill: fillRequest,
    last: named('Continue'),
    unanswered: 'repeated',
    path: '/finance/employees/*/ewa/ewa_requests/initiate',
  },
  'the code for a request for earned salary': {
    who: 'wageAccess',
    route: 'RequestSubmissionScreen',
    getParams: openWageAccess,
    fill: async (page, world) => {
      await fillRequest(page);
      await named('Continue')(page).click();
      await named('OK')(page).click();
      await typeCode(page, world);
    },
    last: named('Verify now'),
    place: inRequests(/Badge: Pending/),
    path: '/finance/employees/*/ewa/ewa_requests/*/send_otp',
  },
  'activating earned salary': {
    who: 'wageAccess',
    route: 'IqamaDetailsScreen',
    last: named('Confirm and proceed'),
    unanswered: 'found',
    path: '/finance/ewa/employees/activate',
  },
  'requesting a code to activate earned salary': {
    who: 'wageAccess',
    route: 'IqamaDetailsScreen',
    getParams: askForCode,
    last: named('Confirm and proceed'),
    unanswered: 'repeated',
    path: '/finance/ewa/employees/send_otp',
  },
  'activating earned salary with a code': {
    who: 'wageAccess',
    route: 'IqamaDetailsScreen',
    getParams: askForCode,
    fill: async (page, world) => {
      await named('Confirm and proceed')(page).click();
      await typeCode(page, world);
    },
    last: named('Verify now'),
    unanswered: 'found',
    path: '/finance/ewa/employees/activate',
  },
};
