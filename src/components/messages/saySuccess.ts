import { showToast } from '@/components/messages/ToastAlert/toasts';

/** A short message above the edge of the screen, drawn by its `AuthToast`. */
export const saySuccess = (text: string) =>
  showToast({ type: 'success', text1: text, position: 'bottom' });
