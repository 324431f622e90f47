import { useEffect, useRef } from 'react';
import { Toast } from '@/design-system/Toast/Toast';

/**
 * Says what is wrong with a field. Unlike the outcome of a write, that means nothing once the field is
 * gone, or `corrected` is another value.
 */
export function useHint(corrected?: unknown): (text: string) => void {
  const id = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each correction closes it.
  useEffect(() => () => Toast.dismiss(id.current), [corrected]);
  return (text) => {
    id.current = Toast.danger({ description: text });
  };
}
