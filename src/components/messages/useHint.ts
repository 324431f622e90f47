import { useEffect, useRef } from 'react';
import { Toast } from '@/design-system/Toast/Toast';

/**
 * Returns a function that shows a toast about an invalid field. The toast closes when the field is
 * unmounted or `corrected` changes.
 */
export function useHint(corrected?: unknown): (text: string) => void {
  const id = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `corrected` closes the toast.
  useEffect(() => () => Toast.dismiss(id.current), [corrected]);
  return (text) => {
    id.current = Toast.danger({ description: text });
  };
}
