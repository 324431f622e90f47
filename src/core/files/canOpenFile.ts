import { BuildConfig } from '../config/BuildConfig';

const getOrigin = (address: string) => address.match(/^https?:\/\/[^/?#]+/i)?.[0].toLowerCase();

/**
 * Whether a file's address may be opened: only https, or the service itself, which has an http
 * address in tests. A local file that was just picked has neither.
 */
export function canOpenFile(address: string | null | undefined): address is string {
  if (!address) return false;
  const origin = getOrigin(address);
  return !!origin && (origin.startsWith('https:') || origin === getOrigin(BuildConfig.BASE_URL));
}
