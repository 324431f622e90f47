import { expect, type Page } from '@playwright/test';
import { field, press } from './controls.ts';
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

/** From the first screen to the company's sign-in, with the login filled in. */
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

export async function givePassword(page: Page, password: string, locale: 'en' | 'ar' = 'en') {
  await field(page, TEXTS[locale].password).fill(password);
  await page.keyboard.press('Enter');
}

export const expectHome = (page: Page, locale: 'en' | 'ar' = 'en') =>
  expect(page.getByRole('button', { name: TEXTS[locale].home, exact: true })).toBeVisible();
