import { createContext, use } from 'react';

export type ToastOptions = {
  title?: string;
  message: string;
  /** "error" or "warning"; any other value is shown as a success. */
  type?: string;
  /** Adds a button. Pressing it doesn't close the toast. */
  actionLabel?: string;
  onAction?: () => void;
};

type Toasts = { showToast: (options: ToastOptions) => void };

export const ToastContext = createContext<Toasts | null>(null);

/** Shows a toast with a title and a button. A new one replaces the last. */
export function useToast(): Toasts {
  const toasts = use(ToastContext);
  if (!toasts) throw new Error('useToast must be used within ToastProvider');
  return toasts;
}
