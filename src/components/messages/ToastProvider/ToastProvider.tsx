/*
 * Hands `showToast` to the tree below through a context and turns its options into a toast of the
 * design system.
 */
import type { ReactNode } from 'react';
import { Button } from '@/design-system/Button/Button';
import { Toast } from '@/design-system/Toast/Toast';
import { ToastContext, type ToastOptions } from './useToast';

/**
 * A type that isn't listed, such as the default empty one, finds nothing here and falls back to
 * `success`.
 */
const APPEARANCES: Record<string, 'danger' | 'warning'> = { error: 'danger', warning: 'warning' };

const showToast = ({ title, message, type = '', actionLabel, onAction }: ToastOptions) =>
  void Toast.show({
    // With one id, a new toast replaces the last one.
    id: 'app-toast',
    appearance: APPEARANCES[type] ?? 'success',
    title,
    description: message,
    actionPrimary: actionLabel ? (
      <Button variant="secondary" size="s" text={actionLabel} onPress={onAction} />
    ) : undefined,
  });

/**
 * Created once, outside the component, so a new render of the provider doesn't make the context's
 * consumers render again.
 */
const toasts = { showToast };

export const ToastProvider = ({ children }: { children: ReactNode }) => (
  <ToastContext value={toasts}>{children}</ToastContext>
);
