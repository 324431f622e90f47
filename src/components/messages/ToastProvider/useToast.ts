import { createContext, use } from 'react';

export type ToastOptions = {
  title?: string;
  message: string;
  /** Anything but "error" and "warning" says that something succeeded. */
  type?: string;
  /** Draws a button, which leaves the toast shown. */
  actionLabel?: string;
  onAction?: () => void;
};

type Toasts = { showToast: (options: ToastOptions) => void };

export const ToastContext = createContext<Toasts | null>(null);

/** A toast with a title and something to do; one at a time. */
export function useToast(): Toasts {
  const toasts = use(ToastContext);
  if (!toasts) throw new Error('useToast must be used within ToastProvider');
  return toasts;
}
