import type { ToastContentProps } from './ToastContent';
import { addToast, closeAllToasts, closeToast } from './toastQueue';

export type ToastOptions = Omit<ToastContentProps, 'onClose'> & {
  id?: string;
  /** What it says is over when this is tried again. */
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

/** Gives the toast's identity, for `dismiss`. */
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
  /** Without an identity every toast stays. */
  dismiss: (id?: string) => {
    if (id) closeToast(id);
  },
  dismissAll: closeAllToasts,
};
