/** The setting may hold anything; only the boolean counts. */
export function isSehaVerificationEnabled(setting: unknown): boolean {
  return setting === true;
}
