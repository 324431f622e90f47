import { hooks } from '../testHooks/hooks.web';

const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:', 'sms:'];

/** Opens an address in a tab of its own, which gets no hold of the client's page. */
export function openAddress(address: string): boolean {
  if (!URL.canParse(address) || !OPENABLE.includes(new URL(address).protocol)) return false;
  if (hooks) hooks.record.opened.push(address);
  else window.open(address, '_blank', 'noopener');
  return true;
}
