import { useSyncExternalStore } from 'react';

export type ToastRequest = {
  type: 'success' | 'error';
  text1: string | null | undefined;
  /** Absent: where the host that draws it puts its toasts. */
  position?: 'top' | 'bottom';
};

export type ShownToast = ToastRequest & { id: number; shownAt: number };

/**
 * One toast at a time, drawn by the host mounted last: screens that cover the app bring their own.
 * The toast belongs to no host, so it stays when the screen that raised it closes.
 */
let current: ShownToast | null = null;
let hosts: readonly symbol[] = [];
let appWideHost: symbol | undefined;
let lastId = 0;
const listeners = new Set<() => void>();

function notify() {
  for (const listener of listeners) listener();
}

/** Gives the toast's identity, for `hideToast`. */
export function showToast(request: ToastRequest): number {
  lastId += 1;
  current = { ...request, id: lastId, shownAt: Date.now() };
  notify();
  return lastId;
}

export function hideToast(id: number): void {
  if (current?.id !== id) return;
  current = null;
  notify();
}

/** The app's own host gives way to any other, also to one that was there before it. */
export function addHost(host: symbol, isAppWide = false): () => void {
  hosts = isAppWide ? [host, ...hosts] : [...hosts, host];
  if (isAppWide) appWideHost = host;
  notify();
  return () => {
    hosts = hosts.filter((other) => other !== host);
    notify();
  };
}

/** A screen that covers the app, or isn't in it yet, draws toasts itself. */
export const hasScreenHost = () => hosts.some((host) => host !== appWideHost);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** What this host has to draw. */
export function useToastOf(host: symbol): ShownToast | null {
  return useSyncExternalStore(subscribe, () => (hosts.at(-1) === host ? current : null));
}
