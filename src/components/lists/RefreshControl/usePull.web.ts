import { type RefObject, useEffect, useEffectEvent } from 'react';

type Options = {
  area: RefObject<unknown>;
  /** Moves down with the finger. */
  spinner: RefObject<unknown>;
  isEnabled: boolean;
  onRefresh?: () => void;
};

type Point = { clientX: number; clientY: number };

/** Below this distance, the finger may still be pressing a row or swiping sideways. */
const SLOP = 10;
const FAR_ENOUGH = 64;
const FURTHEST = 96;

function isScrolled(target: EventTarget | null, area: Element): boolean {
  for (let node = target as Element | null; node && node !== area; node = node.parentElement) {
    if (node.scrollTop > 0) return true;
  }
  return false;
}

/**
 * Calls `onRefresh` when the area is pulled down, by finger or mouse, while nothing in it is
 * scrolled.
 */
export function usePull({ area, spinner, isEnabled, onRefresh }: Options): void {
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const node = area.current as HTMLElement | null;
    if (!node || !isEnabled) return undefined;
    const ending = new AbortController();
    const { signal } = ending;
    let from: Point | null = null;
    let distance = 0;

    const show = (to: number) => {
      distance = to;
      const style = (spinner.current as HTMLElement | null)?.style;
      if (!style) return;
      style.transitionDuration = to > 0 ? '0ms' : '';
      style.transform = to > 0 ? `translateY(${to}px) rotate(${to * 3}deg)` : '';
    };
    const start = (event: Event, point: Point | undefined) => {
      from = point && !isScrolled(event.target, node) ? point : null;
    };
    const move = (event: Event, point: Point | undefined) => {
      if (!from || !point) return;
      const down = point.clientY - from.clientY;
      if (distance === 0 && (down < 0 || Math.abs(point.clientX - from.clientX) > SLOP)) {
        from = null;
      } else if (distance > 0 || down > SLOP) {
        if (event.cancelable) event.preventDefault();
        // A scroll event makes react-native-web cancel the press of the row under the finger.
        if (distance === 0) node.dispatchEvent(new Event('scroll'));
        show(Math.min(FURTHEST, Math.max(1, (down - SLOP) / 1.5)));
      }
    };
    const end = () => {
      const isFarEnough = distance >= FAR_ENOUGH;
      from = null;
      show(0);
      if (isFarEnough) refresh();
    };
    const endMouse = () => {
      // Suppresses the click with which the browser ends a drag, because the row below was not
      // pressed.
      if (distance > 0) {
        const swallow = (event: Event) => event.stopPropagation();
        node.addEventListener('click', swallow, { capture: true, once: true });
        setTimeout(() => node.removeEventListener('click', swallow, { capture: true }));
      }
      end();
    };

    const active = { signal, passive: false };
    node.addEventListener('touchstart', (event) => start(event, event.touches[0]), active);
    node.addEventListener('touchmove', (event) => move(event, event.touches[0]), active);
    node.addEventListener(
      'touchend',
      (event) => {
        // Suppresses the click that the browser would send to the row after a short pull.
        if (distance > 0 && event.cancelable) event.preventDefault();
        end();
      },
      active,
    );
    node.addEventListener('touchcancel', end, { signal });
    node.addEventListener('mousedown', (event) => start(event, event), { signal });
    window.addEventListener('mousemove', (event) => move(event, event), { signal });
    window.addEventListener('mouseup', endMouse, { signal });
    return () => {
      ending.abort();
      show(0);
    };
  }, [isEnabled, area, spinner]);
}
