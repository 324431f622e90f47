const SECRET_NAME =
  /password|passcode|token|otp|captcha|secret|authorization|cookie|phone|national_?id|salary|iban|account_number|^auth$|^ssn$/i;
const HIDDEN = '•••';
const DEEPEST = 12;

/** Password calls carry people's secrets in their path and query: nothing of either is kept. */
const PASSWORD_ADDRESS = /(^|\/)passwords\b.*/i;
const REGISTRATION_ADDRESS = /(employee_registration_tokens\/)[^/?]+/i;
const SECRET_PARAMETER = /([?&][^=&]*(?:password|token|otp|captcha|secret)[^=&]*=)[^&]*/gi;

/** What somebody earns and owes is nobody else's business, under whatever name an answer holds it. */
const PAY_ADDRESS = /(^|\/)finance\/employees\//i;
export const isPayAddress = (address: string) => PAY_ADDRESS.test(address);

export const isPasswordAddress = (address: string) => PASSWORD_ADDRESS.test(address);

export function withoutSecretsInAddress(address: string): string {
  return address
    .replace(PASSWORD_ADDRESS, '$1passwords')
    .replace(REGISTRATION_ADDRESS, `$1${HIDDEN}`)
    .replace(SECRET_PARAMETER, `$1${HIDDEN}`);
}

/** A copy for logs, captures and reports: what is named like a secret is hidden, at any depth. */
export function withoutSecrets(value: unknown, depth = 0): unknown {
  if (typeof value !== 'object' || value === null) return value;
  // Nobody has looked at what lies deeper, and values that contain themselves have no end.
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
