import { type ReactNode, useState } from 'react';
import { CustomToast } from './CustomToast';
import { ToastContext, type ToastOptions } from './useToast';

type Shown = { options: ToastOptions; visible: boolean; round: number };

export function ToastProvider({ children }: { children: ReactNode }) {
  const [toast, setToast] = useState<Shown>();
  const showToast = (options: ToastOptions) =>
    setToast((last) => ({ options, visible: true, round: last?.round ?? 0 }));
  // What was said while the last toast was on its way out gets a way in of its own.
  const hide = () =>
    setToast(
      (now) =>
        now &&
        (now.options === toast?.options
          ? { ...now, visible: false }
          : { ...now, round: now.round + 1 }),
    );
  return (
    <ToastContext value={{ showToast }}>
      {children}
      {toast && (
        <CustomToast {...toast.options} key={toast.round} visible={toast.visible} onHide={hide} />
      )}
    </ToastContext>
  );
}
