import type { RefObject } from 'react';

/** Does nothing on a phone, which has no mouse. */
export function useMouseDrag(_scroller: RefObject<unknown>): void {}
