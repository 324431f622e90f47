/** The setting may have any value; only `true` enables the verification. */
export function isSehaVerificationEnabled(setting: unknown): boolean {
  return setting === true;
}
