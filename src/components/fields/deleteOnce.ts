import { DOUBLE_PRESS } from '@/utils/doublePress';

let isResting = false;

/**
 * For the buttons that delete an entry of a list. The next entry moves to its place, and must not be
 * deleted by the second half of a double press.
 */
export function deleteOnce(remove: (() => void) | undefined): void {
  if (isResting) return;
  isResting = true;
  setTimeout(() => {
    isResting = false;
  }, DOUBLE_PRESS);
  remove?.();
}
