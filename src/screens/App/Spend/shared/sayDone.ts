import type { SpendAnswer } from '@/data/spend/callSpend';
import { Toast } from '@/design-system/Toast/Toast';

/** Says what the service says of a write. */
export function sayDone({ message }: SpendAnswer): void {
  if (message) Toast.success({ description: message });
}
