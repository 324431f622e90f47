/*
 * Checks that secrets are hidden by field name, in paths and in query parameters, and that
 * captured requests leave out a password query and a pay response.
 */
import { expect, test } from 'vitest';
import { describeExchange } from '../http/capturedRequests';
import { withoutSecrets, withoutSecretsInAddress } from './withoutSecrets';

// `is_token_sent` matches the name pattern but stays because it is a boolean;
// `two_factor_required` doesn't match at all.
test('values with the name of a secret are hidden at any depth, except booleans', () => {
  const answer = {
    data: { access_token: 'a', two_factor_required: true, people: [{ id: 1, otp_code: '123456' }] },
    login: 'sara',
    is_token_sent: true,
  };
  expect(withoutSecrets(answer)).toEqual({
    data: { access_token: '•••', two_factor_required: true, people: [{ id: 1, otp_code: '•••' }] },
    login: 'sara',
    is_token_sent: true,
  });
});

// A password address loses everything after `passwords`, query included. `request_id` stays
// because its name contains none of the secret words.
test.each([
  ['passwords/reset-token', 'passwords'],
  [
    'https://service.test/v2/passwords/change_password?password=x',
    'https://service.test/v2/passwords',
  ],
  ['/employee_registration_tokens/abc', '/employee_registration_tokens/•••'],
  ['/sso?slug=acme&access_token=abc&page=2', '/sso?slug=acme&access_token=•••&page=2'],
  ['/employees/7/requests?request_id=9', '/employees/7/requests?request_id=9'],
])('the address %s is logged as %s', (address, expected) => {
  expect(withoutSecretsInAddress(address)).toBe(expected);
});

// The runtime header counts as seconds, so 0.0421 is expected as 42.10 ms.
test('a captured request about passwords has no query', () => {
  const request = { url: 'passwords/change_password', params: { login: 'a', old_password: 'b' } };
  const captured = describeExchange(request, {
    status: 200,
    headers: new Headers({ 'x-runtime': '0.0421' }),
  });
  expect(captured).toMatchObject({ url: 'passwords', params: undefined, responseTimeMs: '42.10' });
});

test('a captured request about salaries has no response', () => {
  const answer = { status: 200, body: { data: { total: 12_345 } } };
  const captured = describeExchange({ url: '/finance/employees/7/compensation' }, answer);
  // `total` is no secret name, so hiding by field name would let it through; the address has to
  // decide.
  expect(JSON.stringify(captured)).not.toContain('12345');
});
