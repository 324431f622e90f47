import { type RefObject, useEffect } from 'react';

const SLOP = 5;

/** Finds the item whose start is nearest to the start of the row. */
function findNearest(row: HTMLElement): Element | undefined {
  const isRTL = getComputedStyle(row).direction === 'rtl';
  const getEdge = (element: Element) => element.getBoundingClientRect()[isRTL ? 'right' : 'left'];
  const getDistance = (item: Element) => Math.abs(getEdge(item) - getEdge(row));
  return [...(row.firstElementChild?.children ?? [])].sort(
    (first, second) => getDistance(first) - getDistance(second),
  )[0];
}

/** Lets the mouse drag the row, because most mice can't scroll sideways. */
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
    // Snapping is switched on again only when the row has stopped, because it would jump otherwise.
    const restoreSnapping = () => {
      if (from || snapType === undefined) return;
      row.style.scrollSnapType = snapType;
      snapType = undefined;
    };
    row.addEventListener('scrollend', restoreSnapping, { signal });
    // No `scrollend` follows when the row was released exactly at a snap position.
    row.addEventListener('pointerdown', restoreSnapping, { signal });
    // Suppresses the click after a drag, because the card was not pressed.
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
