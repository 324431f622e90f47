const SECRET_NAME =
  /password|passcode|token|otp|captcha|secret|authorization|cookie|phone|national_?id|salary|iban|account_number|^auth$|^ssn$/i;
const HIDDEN = '•••';
const DEEPEST = 12;

/** Requests about passwords have secrets in their path and query, so both are removed. */
const PASSWORD_ADDRESS = /(^|\/)passwords\b.*/i;
const REGISTRATION_ADDRESS = /(employee_registration_tokens\/)[^/?]+/i;
const SECRET_PARAMETER = /([?&][^=&]*(?:password|token|otp|captcha|secret)[^=&]*=)[^&]*/gi;

/**
 * The responses of these addresses contain salaries and loans under many names, so they are removed
 * as a whole.
 */
const PAY_ADDRESS = /(^|\/)finance\/employees\//i;
export const isPayAddress = (address: string) => PAY_ADDRESS.test(address);

export const isPasswordAddress = (address: string) => PASSWORD_ADDRESS.test(address);

export function withoutSecretsInAddress(address: string): string {
  return address
    .replace(PASSWORD_ADDRESS, '$1passwords')
    .replace(REGISTRATION_ADDRESS, `$1${HIDDEN}`)
    .replace(SECRET_PARAMETER, `$1${HIDDEN}`);
}

/**
 * Copies a value for logs and reports, with secrets hidden at any depth. They are recognised by the
 * names of their fields.
 */
export function withoutSecrets(value: unknown, depth = 0): unknown {
  if (typeof value !== 'object' || value === null) return value;
  // Everything below this depth is hidden. This also ends the recursion for circular objects.
  if (depth > DEEPEST) return HIDDEN;
  if (Array.isArray(value)) return value.map((element) => withoutSecrets(element, depth + 1));
  if (Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, inner]) => [
      name,
      SECRET_NAME.test(name) && typeof inner !== 'boolean'
        ? HIDDEN
        : withoutSecrets(inner, depth + 1),
    ]),
  );
}
