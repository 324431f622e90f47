import { showToast } from '@/components/messages/ToastAlert/toasts';

/** Short messages above the edge of the screen, drawn by its `AuthToast`. */
export const sayFailure = (text: string | undefined) =>
  showToast({ type: 'error', text1: text, position: 'bottom' });

export const saySuccess = (text: string) =>
  showToast({ type: 'success', text1: text, position: 'bottom' });
