import { useSyncExternalStore } from 'react';
import type { ToastContentProps } from './ToastContent';

export type QueuedToast = {
  id: string;
  /** Another one each time that a toast comes in, also under a name used before. */
  key: number;
  /** Counts the times that this toast was asked for: each restarts its timer. */
  round: number;
  isLeaving: boolean;
  /** When it was last asked for. */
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

export type ToastRequest = Omit<QueuedToast, 'id' | 'key' | 'round' | 'isLeaving' | 'shownAt'> & {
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

/** What people read, wherever in the toast it stands. */
const say = ({ title, description }: ToastRequest['content']) =>
  [title, description].filter(Boolean).join('\n');

/** Saying again what is still on screen keeps it there instead of stacking it. */
function findShown({ id, content }: ToastRequest) {
  const isSame = (toast: QueuedToast) =>
    id === undefined ? say(toast.content) === say(content) : toast.id === id;
  return toasts.find((toast) => !toast.isLeaving && isSame(toast));
}

export function addToast(request: ToastRequest): string {
  const shownAt = Date.now();
  const shown = findShown(request);
  if (shown) {
    const renewed = { ...shown, ...request, id: shown.id, round: shown.round + 1, shownAt };
    update(toasts.map((toast) => (toast === shown ? renewed : toast)));
    return shown.id;
  }
  lastNumber += 1;
  const id = request.id ?? `toast-${lastNumber}`;
  const others = toasts.filter((toast) => toast.id !== id);
  update([...others, { ...request, id, key: lastNumber, round: 0, isLeaving: false, shownAt }]);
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

/** Enough for a sentence. */
const READING_MS = 2000;

/** On the next screen, a failure that has been read would look like one of that screen. */
export function closeReadFailures(): void {
  const latest = Date.now() - READING_MS;
  const read = toasts.filter(
    ({ content, duration, shownAt }) =>
      content.appearance === 'danger' && Number.isFinite(duration) && shownAt <= latest,
  );
  for (const { id } of read) closeToast(id);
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
