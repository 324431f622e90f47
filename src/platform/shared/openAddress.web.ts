import { hooks } from '../testHooks/hooks.web';

const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:', 'sms:'];

/** Opens an address in a new tab, which gets no access to the client's page. */
export function openAddress(address: string): boolean {
  if (!OPENABLE.includes(URL.parse(address)?.protocol ?? '')) return false;
  hooks?.record.opened.push(address);
  window.open(address, '_blank', 'noopener');
  return true;
}
