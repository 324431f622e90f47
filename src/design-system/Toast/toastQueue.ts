import { useSyncExternalStore } from 'react';
import type { ToastContentProps } from './ToastContent';

export type QueuedToast = {
  id: string;
  /** Differs each time a toast is added, even with an id that was used before. The React `key`. */
  key: number;
  about?: string;
  isLeaving: boolean;
  shownAt: number;
  /** In ms. With `Infinity` the toast stays until it is closed. */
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

/**
 * Maximum number of toasts, so that they don't cover the screen's content. One more closes the
 * oldest.
 */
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

/** Something covers the whole client, so that no toast can be read. */
let isCovered = false;

/** After this time (in ms) a toast counts as read. It is enough for a sentence. */
const READING_MS = 2000;

const isRead = ({ duration, shownAt }: QueuedToast) =>
  !isCovered && Number.isFinite(duration) && shownAt <= Date.now() - READING_MS;

/** The text of a toast, no matter whether it is given as title or description. */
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

/** In ms. Shorter absences are pauses, after which people go on with what they were doing. */
const LONG_ABSENCE = 5 * 60_000;

/**
 * Whether somebody who comes back would relate the toast to the wrong action: "Punch recorded" from
 * the morning would look as if the evening's punch had been recorded. Errors are never outdated.
 */
export const isOutdated = (toast: QueuedToast) =>
  isPassingSuccess(toast) && toast.shownAt < Date.now() - LONG_ABSENCE;

/**
 * A text that is already on screen and not read yet isn't added again. If it has been read, it
 * appears anew, so that the repetition is noticed. A success replaces the previous success.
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

/** Starts the closing animation. `ToastItem` then removes the toast. */
export function closeToast(id: string): void {
  update(toasts.map((toast) => (toast.id === id ? { ...toast, isLeaving: true } : toast)));
}

export function closeAllToasts(): void {
  update(toasts.map((toast) => ({ ...toast, isLeaving: true })));
}

/**
 * Called when a screen or sheet opens or a request is sent: a toast that has been read would seem
 * to belong to that.
 */
export function closeReadToasts(): void {
  for (const toast of toasts) if (!toast.isLeaving && isRead(toast)) closeToast(toast.id);
}

/**
 * Called when an action is tried again: its old error should not stay visible when it succeeds this
 * time.
 */
export function closeToastsAbout(tried: string): void {
  for (const toast of toasts) if (toast.about === tried) closeToast(toast.id);
}

/**
 * Holds all toasts back until the returned function is called. Then they are shown for their full
 * duration.
 */
export function coverToasts(): () => void {
  closeReadToasts();
  isCovered = true;
  notify();
  return () => {
    isCovered = false;
    const shownAt = Date.now();
    // One that was closing has gone unseen. Its place would push the others down for a moment.
    const waiting = toasts.filter((toast) => !toast.isLeaving && !isOutdated(toast));
    update(waiting.map((toast) => ({ ...toast, shownAt })));
  };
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

/** Returns all toasts for the viewport mounted last, and none for the others or while covered. */
export function useToastsOf(viewport: symbol): readonly QueuedToast[] {
  const get = () => (!isCovered && viewports.at(-1) === viewport ? toasts : NONE);
  return useSyncExternalStore(subscribe, get, get);
}
