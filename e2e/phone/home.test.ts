import { expect, test } from './phoneTest.ts';

const HOME = { en: 'Home', ar: 'الرئيسية' };
const looks = { today: {}, older: { hasOlderLook: true } };

for (const role of ['employee', 'manager', 'administrator'] as const)
  for (const locale of ['en', 'ar'] as const)
    for (const [look, choice] of Object.entries(looks))
      test(`home of the ${role}, ${look}'s look (${locale})`, async ({ openPhone }) => {
        const phone = await openPhone({ role, locale, ...choice });
        await phone.sees(HOME[locale]);
        expect((await phone.rest()).length).toBeGreaterThan(20);
      });

test('a new hire is welcomed, and begins', async ({ openPhone }) => {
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
});
