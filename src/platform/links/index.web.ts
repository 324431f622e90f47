import { openAddress } from '../shared/openAddress.web';
import { Signal } from '../shared/Signal';
import { hooks } from '../testHooks/hooks.web';
import type { Links } from './contract';

const incoming = new Signal<[string]>();
let launchLink: string | null | undefined;
let channel: BroadcastChannel | undefined;

/**
 * Removes the link from the address bar: it may hold a token, and a reload must not open it again.
 */
function takeLaunchLink(): string | null {
  const address = new URL(location.href);
  const link = address.searchParams.get('link');
  if (link !== null) {
    address.searchParams.delete('link');
    history.replaceState(history.state, '', address);
  }
  return link;
}

/**
 * A sign-on page opened by `open` returns its link over this channel, which only pages of the same
 * origin share: `new BroadcastChannel('client-links').postMessage(link)`.
 */
function listen() {
  channel = new BroadcastChannel('client-links');
  channel.onmessage = (event) => incoming.emit(String(event.data));
  hooks?.onLink.add((link) => incoming.emit(link));
}

export const links: Links = {
  getInitialLink: async () => {
    if (launchLink === undefined) launchLink = takeLaunchLink();
    return hooks?.report.launchLink ?? launchLink;
  },
  subscribe: (listener) => {
    if (!channel) listen();
    return incoming.add(listener);
  },
  open: async (address) => openAddress(address),
  // A page can start a new message, but not show an inbox.
  openMailbox: async () => {
    hooks?.record.opened.push('mailbox');
    return !!hooks;
  },
  openSettings: async () => {
    hooks?.record.opened.push('settings:client');
  },
  openLocationSettings: async () => {
    hooks?.record.opened.push('settings:location');
  },
};
