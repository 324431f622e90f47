/*
 * Checks that the home screen opens for several roles, languages and generations of the design,
 * and that a person can begin onboarding or sign in. With a role, the phone starts with a stored
 * session. Without one, its keychain is empty and the journey has to sign in by itself.
 */
import { expect, test } from './phoneTest.ts';

const HOME = { en: 'Home', ar: 'الرئيسية' };

// Three roles, two languages and two generations make twelve tests.
for (const role of ['employee', 'manager', 'administrator'] as const)
  for (const locale of ['en', 'ar'] as const)
    for (const isFirstGeneration of [false, true])
      test(`home of the ${role}${isFirstGeneration ? ', first generation' : ''} (${locale})`, async ({
        openPhone,
      }) => {
        const phone = await openPhone({ role, locale, isFirstGeneration });
        await phone.sees(HOME[locale]);
        expect((await phone.rest()).length).toBeGreaterThan(20);
      });

test('a new hire can begin the onboarding', async ({ openPhone }) => {
  const phone = await openPhone({ role: 'newHire' });
  await phone.press('Begin onboarding');
  await phone.sees('Personal info');
});

test('somebody signs in', async ({ openPhone, world }) => {
  const { login, password } = world.people.employee;
  const phone = await openPhone();
  await phone.type('E-mail', login);
  await phone.press('Continue');
  await phone.type('Password', password);
  await phone.press('Sign in');
  await phone.sees('Home');
  await phone.rest();
  const registrations = await world.calls({ method: 'POST', path: 'employee_registration_tokens' });
  // Signing in must register the device exactly once, so a repeated registration fails here too.
  expect(registrations).toHaveLength(1);
});
