/*
 * Holds the steps of signing in that several tests share, and the words by which they find fields
 * and buttons. `findCompany`, `givePassword` and `expectHome` are meant to run in this order and
 * must be given the same locale; `signInAs` does the whole way in English from whichever sign-in
 * screen is open.
 */
import { expect, type Page } from '@playwright/test';
import { button, field, press } from './controls.ts';
import type { JourneyWorld, Role } from './world.ts';

export const TEXTS = {
  en: {
    email: 'E-mail',
    next: 'Continue',
    login: 'Email or Employee ID',
    password: 'Password',
    signIn: 'Sign in',
    home: 'Home',
    ended: 'Your session has ended',
  },
  ar: {
    email: 'البريد الإلكتروني',
    next: 'متابعة',
    login: 'البريد الإلكتروني أو الرقم الوظيفي',
    password: 'كلمة المرور',
    signIn: 'تسجيل الدخول',
    home: 'الرئيسية',
    ended: 'انتهت جلستك',
  },
} as const;

/** Opens the client and enters the person's login, which leads to the sign-in of their company. */
export async function findCompany(
  page: Page,
  world: JourneyWorld,
  role: Role,
  locale: 'en' | 'ar' = 'en',
) {
  const texts = TEXTS[locale];
  await page.goto('/');
  await field(page, texts.email).fill(world.people[role].login);
  await press(page, texts.next);
}

/**
 * Submits with Enter, so it doesn't depend on the name of the button.
 */
export async function givePassword(page: Page, password: string, locale: 'en' | 'ar' = 'en') {
  await field(page, TEXTS[locale].password).fill(password);
  await page.keyboard.press('Enter');
}

/**
 * `exact` matters, since a name would otherwise match as soon as it contains the word.
 */
export const expectHome = (page: Page, locale: 'en' | 'ar' = 'en') =>
  expect(page.getByRole('button', { name: TEXTS[locale].home, exact: true })).toBeVisible();

/** Lets the session expire: the request that pressing `last` sends is refused with status 401. */
export async function expire(page: Page, world: JourneyWorld, last: string, method = 'POST') {
  // `*` leaves the path open, so the refusal must be planned right before the press: another
  // request with this method could use it up.
  await world.answer({ method, path: '*', status: 401, body: { error: 'Unknown token' } });
  await press(page, last);
  await expect(page.getByRole('alertdialog')).toContainText('What you have entered is kept.');
  await press(page, 'OK');
}

/** Signs in on the sign-in screen of either generation. */
export async function signInAs(page: Page, world: JourneyWorld, role: Role) {
  const { login, password, slug } = world.people[role];
  const email = field(page, 'E-mail');
  const name = field(page, 'Email or Employee ID');
  // `isVisible` doesn't wait, so one of the two fields must have appeared before the branch is
  // chosen.
  await expect(email.or(name)).toBeVisible();
  if (await email.isVisible()) {
    await email.fill(login);
    await press(page, /^(Continue|Login)$/);
  } else await name.fill(login);
  const company = button(page, slug);
  await expect(field(page, 'Password').or(company)).toBeVisible();
  // The company is a button only when there is a choice to make; otherwise the password field is
  // already there.
  if (await company.isVisible()) await company.click();
  await givePassword(page, password);
  const home = { name: 'Home', exact: true };
  await expect(page.getByRole('button', home).or(page.getByRole('tab', home))).toBeVisible();
}
