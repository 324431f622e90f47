import { useSyncExternalStore } from 'react';
import type { ToastContentProps } from './ToastContent';

export type QueuedToast = {
  id: string;
  /** Another one each time that a toast comes in, also under a name used before. */
  key: number;
  about?: string;
  isLeaving: boolean;
  shownAt: number;
  /** `Infinity` keeps it until it is closed. */
  duration: number;
  position: 'top' | 'bottom';
  swipeToDismiss: boolean;
  onShow?: () => void;
  onHide?: () => void;
  content: Omit<ToastContentProps, 'onClose' | 'onPress'>;
  closeOnClick: boolean;
  onPress?: () => void;
};

export type ToastRequest = Omit<QueuedToast, 'id' | 'key' | 'isLeaving' | 'shownAt'> & {
  id?: string;
};

/** More would cover what the person is doing; the oldest makes room. */
const MOST_SHOWN = 3;

const NONE: readonly QueuedToast[] = [];

let toasts = NONE;
let viewports: readonly symbol[] = [];
let lastNumber = 0;
const listeners = new Set<() => void>();

function notify() {
  for (const listener of listeners) listener();
}

function update(next: readonly QueuedToast[]) {
  toasts = next;
  notify();
}

/** Enough for a sentence. */
const READING_MS = 2000;

const isRead = ({ duration, shownAt }: QueuedToast) =>
  Number.isFinite(duration) && shownAt <= Date.now() - READING_MS;

/** What people read, wherever in the toast it stands. */
const say = ({ title, description }: ToastRequest['content']) =>
  [title, description].filter(Boolean).join('\n');

/** The toast with the same id or, without an id, with the same text. */
function findShown({ id, content }: ToastRequest) {
  const isSame = (toast: QueuedToast) =>
    id === undefined ? say(toast.content) === say(content) : toast.id === id;
  return toasts.find((toast) => !toast.isLeaving && isSame(toast));
}

const isPassingSuccess = ({ content, duration }: ToastRequest) =>
  content.appearance === 'success' && Number.isFinite(duration);

/**
 * Saying again what is still being read changes nothing; what has been read comes in anew, so that
 * one sees that it was said again. A success takes the place of the last one.
 */
export function addToast(request: ToastRequest): string {
  const shown = findShown(request);
  if (shown && !isRead(shown) && say(shown.content) === say(request.content)) {
    const updated = { ...shown, ...request, id: shown.id };
    update(toasts.map((toast) => (toast === shown ? updated : toast)));
    return shown.id;
  }
  lastNumber += 1;
  const id = shown?.id ?? request.id ?? `toast-${lastNumber}`;
  const others = toasts.filter(
    (toast) => toast.id !== id && !(isPassingSuccess(request) && isPassingSuccess(toast)),
  );
  update([...others, { ...request, id, key: lastNumber, isLeaving: false, shownAt: Date.now() }]);
  const staying = toasts.filter((toast) => !toast.isLeaving);
  for (const toast of staying.slice(0, -MOST_SHOWN)) closeToast(toast.id);
  return id;
}

/** Lets it leave; its view takes it out when it has gone. */
export function closeToast(id: string): void {
  update(toasts.map((toast) => (toast.id === id ? { ...toast, isLeaving: true } : toast)));
}

export function closeAllToasts(): void {
  update(toasts.map((toast) => ({ ...toast, isLeaving: true })));
}

/** On the next screen or sheet, and after another press, what has been read would seem to belong there. */
export function closeReadToasts(): void {
  for (const toast of toasts) if (!toast.isLeaving && isRead(toast)) closeToast(toast.id);
}

/** What is tried again may go well this time: then nobody should read that it has failed. */
export function closeToastsAbout(tried: string): void {
  for (const toast of toasts) if (toast.about === tried) closeToast(toast.id);
}

export function removeToast(id: string): void {
  update(toasts.filter((toast) => toast.id !== id));
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const getToasts = () => toasts;

export function addViewport(viewport: symbol): () => void {
  viewports = [...viewports, viewport];
  notify();
  return () => {
    viewports = viewports.filter((other) => other !== viewport);
    notify();
  };
}

/** What this viewport has to draw: everything, while it is the one mounted last. */
export function useToastsOf(viewport: symbol): readonly QueuedToast[] {
  const get = () => (viewports.at(-1) === viewport ? toasts : NONE);
  return useSyncExternalStore(subscribe, get, get);
}
