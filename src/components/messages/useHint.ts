import { useEffect, useRef } from 'react';
import { Toast } from '@/design-system/Toast/Toast';

/** Says what is wrong with a field. Unlike the outcome of a write, that means nothing once the field is gone. */
export function useHint(): (text: string) => void {
  const id = useRef<string>(undefined);
  useEffect(() => () => Toast.dismiss(id.current), []);
  return (text) => {
    id.current = Toast.danger({ description: text });
  };
}
