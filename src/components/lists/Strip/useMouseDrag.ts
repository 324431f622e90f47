import type { RefObject } from 'react';

/** A phone has no mouse. */
export function useMouseDrag(_scroller: RefObject<unknown>): void {}
