import { type RefObject, useEffect } from 'react';

const SLOP = 5;

/** The item whose start is nearest to the row's. */
function findNearest(row: HTMLElement): Element | undefined {
  const isRTL = getComputedStyle(row).direction === 'rtl';
  const getEdge = (element: Element) => element.getBoundingClientRect()[isRTL ? 'right' : 'left'];
  const getDistance = (item: Element) => Math.abs(getEdge(item) - getEdge(row));
  return [...(row.firstElementChild?.children ?? [])].sort(
    (first, second) => getDistance(first) - getDistance(second),
  )[0];
}

/** Lets a mouse without a sideways wheel pull the row, like a finger does. */
export function useMouseDrag(scroller: RefObject<unknown>): void {
  useEffect(() => {
    const row = scroller.current as HTMLElement | null;
    if (!row) return undefined;
    const ending = new AbortController();
    const { signal } = ending;
    let from: { x: number; left: number } | null = null;
    let isDragged = false;
    let isSnapping = false;
    let snapType: string | undefined;

    row.addEventListener(
      'mousedown',
      ({ clientX, button }) => {
        if (button === 0) from = { x: clientX, left: row.scrollLeft };
        isDragged = false;
      },
      { signal },
    );
    window.addEventListener(
      'mousemove',
      (event) => {
        if (!from) return;
        const distance = event.clientX - from.x;
        if (!isDragged && Math.abs(distance) < SLOP) return;
        isDragged = true;
        event.preventDefault();
        if (snapType === undefined) {
          isSnapping = getComputedStyle(row).scrollSnapType !== 'none';
          snapType = row.style.scrollSnapType;
        }
        row.style.scrollSnapType = 'none';
        row.scrollLeft = from.left - distance;
      },
      { signal },
    );
    window.addEventListener(
      'mouseup',
      () => {
        if (from && isDragged && isSnapping) {
          findNearest(row)?.scrollIntoView({
            behavior: 'smooth',
            block: 'nearest',
            inline: 'start',
          });
        }
        from = null;
      },
      { signal },
    );
    // Switched on before the row rests, snapping would jump.
    const restoreSnapping = () => {
      if (from || snapType === undefined) return;
      row.style.scrollSnapType = snapType;
      snapType = undefined;
    };
    row.addEventListener('scrollend', restoreSnapping, { signal });
    // A row that was let go exactly where it rests scrolls no further.
    row.addEventListener('pointerdown', restoreSnapping, { signal });
    // The card that was pulled was not pressed.
    row.addEventListener(
      'click',
      (event) => {
        if (isDragged) event.stopPropagation();
        isDragged = false;
      },
      { signal, capture: true },
    );
    row.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
    return () => ending.abort();
  }, [scroller]);
}
