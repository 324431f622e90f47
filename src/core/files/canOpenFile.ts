import { BuildConfig } from '../config/BuildConfig';

const getOrigin = (address: string) => address.match(/^https?:\/\/[^/?#]+/i)?.[0].toLowerCase();

/**
 * Whether a file's address may be opened: over https, or from the service itself, which a client
 * under test reaches without it. A file that was only just picked has no such address.
 */
export function canOpenFile(address: string | null | undefined): address is string {
  if (!address) return false;
  const origin = getOrigin(address);
  return !!origin && (origin.startsWith('https:') || origin === getOrigin(BuildConfig.BASE_URL));
}
