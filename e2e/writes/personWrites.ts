/*
 * Describes as data the writes about a person: punches, a device, onboarding, payslips, settings
 * and profile data. Some need no `fill`, since pressing a button or switch is the whole write. The
 * profile entries type one value, press an opener and confirm with OK in a question. An employee's
 * own address becomes a pending request, while an administrator's changes go to the other
 * employee's record or compensation.
 */
import { choose } from '../forms.ts';
import {
  inQuestion,
  inRequests,
  NEW_PASSWORD_ADVICE,
  named,
  typeNewPassword,
  type Writes,
} from './Write.ts';

/** Punches, device links, the onboarding, payslips, settings and profiles. */
export const personWrites: Writes = {
  'punching in': {
    who: 'employee',
    route: 'HomeScreen',
    last: named('Record punch'),
    unanswered: 'found',
    isShownLate: true,
    path: '/attendance/geofencing_logs',
  },
  'linking a device': {
    who: 'employee',
    route: 'HomeScreen',
    // Changes the world and not the page: the employee's account is blocked for punches, so that
    // the client has a reason to offer a new device link.
    fill: (_, world) => {
      // `as const` keeps the two values as literal types. Without it they would widen to `string`.
      const account = {
        deviceBlock: 'create_registration_request',
        deviceBlockScope: 'punches',
      } as const;
      return world.patch({ set: { people: { employee: { account } } } });
    },
    // The sheet with the second button may be open already.
    openers: [named(/^(Record punch|Request new device link)$/), named('Request new device link')],
    last: named('Submit request'),
    isOnce: true,
    path: '/attendance/employees/*/device_registration_requests',
  },
  "a new hire's onboarding form": {
    who: 'newHire',
    route: 'OnboardingFormScreen',
    // The world is patched before the parameters are returned, so the form's step is already
    // waiting when the screen opens. The step has the same name in both places, and they have to
    // change together.
    getParams: async (world) => {
      const newHire = { step: 'emergency_contact', reason: 'Whom may we call?' };
      await world.patch({ set: { onboarding: { newHire } } });
      return { stepName: 'emergency_contact' };
    },
    fill: async (page) => {
      // `exact` keeps the label from matching longer ones that contain the word.
      await page.getByLabel('Name', { exact: true }).fill('Maha');
      await page.getByLabel('Phone').fill('511111111');
    },
    last: named('Submit'),
    unanswered: 'found',
    path: '/hr/onboarding_employees/*/submit',
  },
  'a payslip by e-mail': {
    who: 'employee',
    route: 'PayslipDetailsScreen',
    getParams: ({ people }) => ({ userId: people.employee.id, payslipID: 202602 }),
    last: named('Send by email'),
    unanswered: 'repeated',
    path: '/employees/*/payslip_requests',
  },
  'a new password': {
    who: 'employee',
    route: 'ChangePasswordScreen',
    fill: typeNewPassword,
    last: named('Change password'),
    advice: NEW_PASSWORD_ADVICE,
    path: '/passwords/change',
  },
  'the notification settings': {
    who: 'employee',
    route: 'NotificationSettingsScreen',
    // The switch has no button to save it: pressing it is the write, and a second press would turn
    // it back.
    last: (page) => page.getByRole('switch').first(),
    method: 'PUT',
    path: '/employees/*/configurations/web_push_notification',
  },
  'a new language': {
    who: 'employee',
    route: 'LanguageSettingsScreen',
    // Choosing the language sends it at once. The option is named in its own language, so the name
    // stays the same in an English client.
    last: (page) => page.getByRole('radio', { name: 'عربي' }),
    method: 'PUT',
    path: '/employees/*/configurations/language_preference',
  },
  'a new address': {
    who: 'employee',
    route: 'EditPersonalScreen',
    getParams: ({ people }) => ({ user: { id: people.employee.id } }),
    // One field is enough for a change. Submit Changes only opens the question, and OK sends it.
    fill: (page) => page.getByLabel('Street Name').fill('Olaya Street'),
    openers: [named('Submit Changes')],
    last: inQuestion('OK'),
    place: inRequests(/Pending Change of information/),
    path: '/employees/*/info_change_requests',
  },
  "another employee's address": {
    who: 'administrator',
    route: 'EditPersonalScreen',
    getParams: ({ people }) => ({ user: { id: people.employee.id } }),
    // The same screen as for the employee's own address, but the administrator's button is called
    // Save and the change is put straight into the record, so there is no pending request to look
    // for.
    fill: (page) => page.getByLabel('District').fill('Malaz'),
    openers: [named('Save')],
    last: inQuestion('OK'),
    method: 'PUT',
    isOnce: true,
    path: '/employees/*',
  },
  "another employee's bank account": {
    who: 'administrator',
    route: 'EditPersonalScreen',
    getParams: ({ people }) => ({ user: { id: people.employee.id } }),
    // The number has to be the same as in `found` below, where it is searched for without spaces
    // between its groups.
    fill: (page) => page.getByLabel('IBAN').fill('SA4420000001234567891234'),
    openers: [named('Save')],
    last: inQuestion('OK'),
    place: {
      route: 'PersonalScreen',
      // The profile is opened afresh to look for the result, so it needs the employee's id once
      // more.
      getParams: ({ people }) => ({ user: { id: people.employee.id } }),
      found: (page) => page.getByText('SA4420000001234567891234'),
    },
    isOnce: true,
    path: '/employees/*/employee_information/compensation_changes',
  },
  "another employee's job title": {
    who: 'administrator',
    route: 'EditOrganizationScreen',
    getParams: ({ people }) => ({ user: { id: people.employee.id } }),
    // The option's pattern has no anchor, so other text may stand before the title.
    fill: (page) => choose(page, /^Job title/, /Data analyst/),
    openers: [named('Submit Changes')],
    last: inQuestion('OK'),
    method: 'PUT',
    isOnce: true,
    path: '/employees/*',
  },
};
