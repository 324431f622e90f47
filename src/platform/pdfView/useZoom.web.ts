/*
 * Turns double taps and two-finger gestures on the scrolling element into a zoom factor from 1 to
 * `MAX_ZOOM`. A gesture first records which point of which page lies under the fingers, then sets
 * the zoom. The caller renders the pages in their new size, and a layout effect scrolls that point
 * back to its place before the browser paints.
 */
import {
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { MAX_ZOOM } from './contract';

/** Zoom after a double tap: enough to read a page in a small preview. */
const TAPPED_ZOOM = 3;
const DOUBLE_TAP_MS = 300;
const DOUBLE_TAP_DISTANCE = 30;

type Point = { x: number; y: number };
/**
 * A point on a page, as fractions of its width and height, and the screen position where it must
 * stay.
 */
type Anchor = { sheet: Element; share: Point; at: Point };

const getDistance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

const getPoints = (touches: TouchList): Point[] =>
  Array.from(touches, ({ clientX: x, clientY: y }) => ({ x, y }));

/**
 * Takes the page that is vertically nearest, so a touch beside or between pages works too. The gap
 * is negative inside a page: for one from 100 to 500, a touch at 300 gives -200, while a page
 * starting at 500 gives 200. Pages are found by the `img` role that `PdfPage` sets.
 */
function findAnchor(scroller: Element, at: Point): Anchor | undefined {
  const sheets = [...scroller.querySelectorAll('[role=img]')];
  const getGap = (sheet: Element) => {
    const { top, bottom } = sheet.getBoundingClientRect();
    return Math.max(top - at.y, at.y - bottom);
  };
  const sheet = sheets.sort((one, other) => getGap(one) - getGap(other))[0];
  if (!sheet) return undefined;
  const { left, top, width, height } = sheet.getBoundingClientRect();
  return { sheet, at, share: { x: (at.x - left) / width, y: (at.y - top) / height } };
}

/** Zooms by double tap and by pinching. The point under the fingers stays where it is. */
export function useZoom(element: RefObject<HTMLElement | null>, isActive: boolean): number {
  const [zoom, setZoom] = useState(1);
  const anchor = useRef<Anchor>(undefined);

  const zoomTo = useEffectEvent((wanted: number, at: Point) => {
    const next = Math.min(MAX_ZOOM, Math.max(1, wanted));
    // At a limit nothing would be rendered again, so no anchor may be left waiting.
    if (next === zoom || !element.current) return;
    anchor.current = findAnchor(element.current, at);
    setZoom(next);
  });
  const toggle = useEffectEvent((at: Point) => zoomTo(zoom > 1 ? 1 : TAPPED_ZOOM, at));
  // Reads the current zoom from listeners that stay registered. If the effect depended on `zoom`,
  // each step would register them anew and forget the running pinch.
  const getZoom = useEffectEvent(() => zoom);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `zoom` has resized the pages.
  useLayoutEffect(() => {
    if (!anchor.current || !element.current) return;
    const { sheet, share, at } = anchor.current;
    const { left, top, width, height } = sheet.getBoundingClientRect();
    // With a page at left 0 growing from 400 to 1200 wide, a tap at x = 100 has share 0.25. The
    // point moves to 300, so the content scrolls by 200.
    element.current.scrollBy(left + share.x * width - at.x, top + share.y * height - at.y);
    anchor.current = undefined;
  }, [element, zoom]);

  useEffect(() => {
    const scroller = element.current;
    if (!scroller || !isActive) return;
    const listening = new AbortController();
    const { signal } = listening;

    let lastTap = { x: 0, y: 0, time: 0 };
    scroller.addEventListener(
      'click',
      ({ clientX: x, clientY: y, timeStamp: time }) => {
        const isSecond =
          time - lastTap.time < DOUBLE_TAP_MS &&
          getDistance(lastTap, { x, y }) < DOUBLE_TAP_DISTANCE;
        // A completed double tap clears the time, so a third quick tap starts a new pair instead
        // of zooming back.
        lastTap = { x, y, time: isSecond ? 0 : time };
        if (isSecond) toggle({ x, y });
      },
      { signal },
    );

    let pinch: { distance: number; zoom: number } | undefined;
    const followFingers = ({ touches }: TouchEvent) => {
      const [one, other] = getPoints(touches);
      // Starts afresh whenever a finger is added or lifted, from the zoom reached by then. With
      // fewer than two fingers there is no pinch, and the browser scrolls.
      pinch = one && other && { distance: getDistance(one, other), zoom: getZoom() };
    };
    for (const name of ['touchstart', 'touchend', 'touchcancel'] as const) {
      scroller.addEventListener(name, followFingers, { signal, passive: true });
    }
    scroller.addEventListener(
      'touchmove',
      (event) => {
        const [one, other] = getPoints(event.touches);
        if (!pinch || !one || !other) return;
        // Keeps the browser from scrolling during a pinch; this works only because the listener is
        // not passive.
        event.preventDefault();
        const middle = { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 };
        // Measured against the start of the pinch, not the last move: from zoom 2, fingers going
        // from 100 to 150 apart give 3.
        zoomTo((pinch.zoom * getDistance(one, other)) / pinch.distance, middle);
      },
      { signal, passive: false },
    );

    // Browsers scroll by touch, but not by dragging with the mouse.
    scroller.addEventListener(
      'pointermove',
      ({ pointerType, buttons, movementX, movementY }) => {
        if (pointerType === 'mouse' && buttons === 1 && getZoom() > 1) {
          scroller.scrollBy(-movementX, -movementY);
        }
      },
      { signal },
    );
    return () => listening.abort();
  }, [element, isActive]);

  return zoom;
}
