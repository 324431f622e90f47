import { useEffect, useRef } from 'react';
import { hideToast, showToast } from './toasts';

/** Says what is wrong with a field. Unlike the outcome of a write, that means nothing once the field is gone. */
export function useHint(): (text: string) => void {
  const id = useRef(0);
  useEffect(() => () => hideToast(id.current), []);
  return (text) => {
    id.current = showToast({ type: 'error', text1: text, position: 'bottom' });
  };
}
