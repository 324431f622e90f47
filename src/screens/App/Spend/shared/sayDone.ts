import type { SpendAnswer } from '@/data/spend/callSpend';
import { Toast } from '@/design-system/Toast/Toast';

/** Shows the service's message about a successful write. */
export function sayDone({ message }: SpendAnswer): void {
  if (message) Toast.success({ description: message });
}
