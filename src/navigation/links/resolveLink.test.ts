import { expect, test, vi } from 'vitest';
import { resolveLink } from './resolveLink';

vi.mock('@/platform/buildSettings', () => ({
  buildSettings: { WEB_DOMAIN: 'work.test', REGIONAL_WEB_DOMAIN: 'sa.work.test' },
}));

const screen = (route: string, params?: object, company?: string) => ({
  kind: 'screen',
  route,
  params,
  company,
});
const web = (url: string) => screen('WebViewScreen', { url });
const signOn = (token?: string) => ({ kind: 'signOn', token });

test.each([
  [
    'https://acme.work.test/en/home',
    screen('HomeScreen'),
    screen('SignInScreen', undefined, 'acme'),
  ],
  [
    'https://acme.sa.work.test/#/profile',
    screen('ProfileScreen'),
    screen('SignInScreen', undefined, 'acme'),
  ],
  ['https://sa.work.test/profile', screen('ProfileScreen'), screen('SignInScreen')],
  [
    'https://acme.work.test/ar/change_password?token=a1%20b',
    web('https://acme.work.test/ar/change_password?token=a1%20b'),
    screen('CreateNewPasswordScreen', { token: 'a1 b' }, 'acme'),
  ],
  [
    'https://acme.work.test/survey?id=7&x=1',
    screen('StartSurveyScreen', { id: '7' }, 'acme'),
    web('https://acme.work.test/survey?id=7&x=1'),
  ],
  [
    'https://www.work.test/survey?id=7',
    screen('StartSurveyScreen', { id: '7' }),
    web('https://www.work.test/survey?id=7'),
  ],
  [
    'https://acme.work.test/#/home/today',
    web('https://acme.work.test/#/home/today'),
    web('https://acme.work.test/#/home/today'),
  ],
  // A link with the client's own scheme must never end or replace a session.
  ['raziziru://oauth_redirect?state=1&token=t1&token=t2', undefined, signOn('t2')],
  ['raziziru://oauth_redirect?token=%E0%A4%A', undefined, signOn()],
  ['raziziru://home', screen('HomeScreen'), screen('SignInScreen')],
  ['raziziru://survey?id=7', screen('StartSurveyScreen', { id: '7' }), screen('SignInScreen')],
  [
    'raziziru://change_password?token=t1',
    undefined,
    screen('CreateNewPasswordScreen', { token: 't1' }),
  ],
  // Only pages of the service open inside the client, and no scripts.
  ['https://evil.test/work.test/home', undefined, undefined],
  ['https://work.test.evil.test/home', undefined, undefined],
  ['javascript:alert(1)//https://acme.work.test/x', undefined, undefined],
  ['https://acme.work.test/%E0%A4%A', undefined, undefined],
])('%s', (link, signedIn, signedOut) => {
  expect(resolveLink(link, true)).toEqual(signedIn);
  expect(resolveLink(link, false)).toEqual(signedOut);
});
