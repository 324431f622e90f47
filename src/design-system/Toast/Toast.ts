import type { ToastContentProps } from './ToastContent';
import { addToast, closeAllToasts, closeToast } from './toastQueue';

export type ToastOptions = Omit<ToastContentProps, 'onClose'> & {
  id?: string;
  /** Key of the action that the toast is about. It closes when the same action is tried again. */
  about?: string;
  autoDismiss?: boolean;
  autoCloseMs?: number;
  /** A press on the toast closes it; `onPress` is then not called. */
  closeOnClick?: boolean;
  position?: 'top' | 'bottom';
  swipeToDismiss?: boolean;
  onShow?: () => void;
  onHide?: () => void;
};

const TOAST_DEFAULT_AUTO_CLOSE_MS = 5000;
const TOAST_DEFAULT_POSITION = 'top';

/** Returns the toast's id, for `dismiss`. */
function show({
  id,
  about,
  autoDismiss = true,
  autoCloseMs = TOAST_DEFAULT_AUTO_CLOSE_MS,
  closeOnClick = false,
  onPress,
  position = TOAST_DEFAULT_POSITION,
  swipeToDismiss = true,
  onShow,
  onHide,
  ...content
}: ToastOptions): string {
  const duration = autoDismiss ? autoCloseMs : Number.POSITIVE_INFINITY;
  return addToast({
    id,
    about,
    duration,
    position,
    swipeToDismiss,
    onShow,
    onHide,
    content,
    closeOnClick,
    onPress,
  });
}

type Options = Omit<ToastOptions, 'appearance'>;

export const Toast = {
  show,
  info: (options: Options) => show({ ...options, appearance: 'info' }),
  success: (options: Options) => show({ ...options, appearance: 'success' }),
  warning: (options: Options) => show({ ...options, appearance: 'warning' }),
  danger: (options: Options) => show({ ...options, appearance: 'danger' }),
  /** Without an id, nothing is closed. */
  dismiss: (id?: string) => {
    if (id) closeToast(id);
  },
  dismissAll: closeAllToasts,
};
