/*
 * Checks what people type at sign-in against the login that results, with phone sign-in on and
 * off. Country code, leading zero, spaces, direction marks and Arabic digits must all lead to the
 * same nine digits.
 */
import { expect, test } from 'vitest';
import { readLogin, validateLoginInput } from './loginIdentifiers';

test.each([
  [' sara@example.com ', true, 'sara@example.com'],
  [' sara@example.com ', false, 'sara@example.com'],
  ['+966 55 123 4567', true, '551234567'],
  ['\u202a+966 55 123 4567\u202c', true, '551234567'],
  ['\u200fsara@example.com', true, 'sara@example.com'],
  ['00966551234567', true, '551234567'],
  ['0551234567', true, '551234567'],
  ['٠٥٥١٢٣٤٥٦٧', true, '551234567'],
  ['551234567', true, '551234567'],
  ['966551234567', true, 'Please enter a valid phone number'],
  ['0451234567', true, 'Please enter a valid phone number'],
  ['551234567', false, 'Please enter a valid email address.'],
  ['  ', true, 'Please enter your email address or phone number.'],
  [undefined, false, 'Email is required'],
])('%s with phone sign-in %s gives %s', (text, isPhoneLoginEnabled, result) => {
  const { formattedLoginId, errorMessage } = validateLoginInput(text, isPhoneLoginEnabled);
  // A rejected input has no formatted login, so the third column holds either the login or the
  // message.
  expect(formattedLoginId ?? errorMessage).toBe(result);
});

// Digits are made Western even where the text is no mobile number, as in "E٠٠١٢".
test.each([
  ['٠٥٠ ١٢٣ ٤٥٦٧', '501234567'],
  ['E٠٠١٢', 'E0012'],
  ['123456789', '123456789'],
])('a person who signs in as "%s" is known as "%s"', (typed, login) => {
  expect(readLogin(typed)).toBe(login);
});
