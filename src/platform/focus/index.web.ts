import type { ViewStyle } from 'react-native';
import { direction } from '../direction';
import type { Focus } from './contract';

/** Sorted by position, because a windowed list has its rows in any order in the DOM. */
function getCells(grid: Element): HTMLElement[] {
  const cells = grid.querySelectorAll<HTMLElement>(
    '[role="button"], [role="radio"], [role="checkbox"]',
  );
  return [...cells]
    .map((cell) => ({ cell, top: cell.getBoundingClientRect().top }))
    .sort((left, right) => left.top - right.top)
    .map(({ cell }) => cell);
}

/** By how many cells an arrow key moves the focus, in reading order. */
function getStep(key: string, columns: number): number {
  const forward = direction.isRTL ? -1 : 1;
  if (key === 'ArrowDown') return columns;
  if (key === 'ArrowUp') return -columns;
  if (columns === 1) return 0;
  if (key === 'ArrowRight') return forward;
  return key === 'ArrowLeft' ? -forward : 0;
}

/**
 * A browser scrolls a focused field into view. While a sheet slides in, that scrolls its container,
 * which has `overflow: hidden`, so that nobody could scroll it back.
 */
const stayInPlace = ({ target }: Event) => {
  if (target instanceof HTMLElement && getComputedStyle(target).overflowY === 'hidden') {
    target.scrollTop = 0;
  }
};

const STOPS = 'a[href], button, input, textarea, [tabindex="0"]';

/** Keeps the tab order inside an overlay: after its last control comes its first. */
function stayWithin(event: KeyboardEvent) {
  if (event.key !== 'Tab' || event.defaultPrevented) return;
  const overlay = event.currentTarget as HTMLElement;
  const stops = [...overlay.querySelectorAll<HTMLElement>(STOPS)].filter(
    (stop) => stop.tabIndex >= 0 && stop.checkVisibility({ visibilityProperty: true }),
  );
  const focused = document.activeElement;
  const isAtEnd = event.shiftKey
    ? focused === stops[0] || focused === overlay
    : focused === stops.at(-1);
  if (!isAtEnd && stops.length > 0) return;
  event.preventDefault();
  stops.at(event.shiftKey ? -1 : 0)?.focus();
}

/** Blocks a key without moving the focus, so that people can go on typing if the request fails. */
function refuseKey(event: Event) {
  if (event instanceof KeyboardEvent && ['Tab', 'Escape'].includes(event.key)) return;
  event.preventDefault();
  event.stopPropagation();
}

export const focus: Focus = {
  // The library handles the space key for buttons only, not for check boxes, radios, switches and
  // tabs.
  pressOnSpace: {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ' || event.defaultPrevented) return;
      event.preventDefault();
      (event.currentTarget as HTMLElement).click();
    },
  },
  keep: { onMouseDown: (event: MouseEvent) => event.preventDefault() },
  getFoldedStyle: (isFolded, duration) =>
    ({
      // `inherit` and not `visible`, which would show the content even on a hidden screen.
      visibility: isFolded ? 'hidden' : 'inherit',
      transitionProperty: 'visibility',
      // Only collapsing is delayed: when a screen is hidden, its content has to disappear at once.
      transitionDuration: `${isFolded ? duration : 0}ms`,
    }) as ViewStyle,
  leaveOut: (isHidden) => ({ inert: isHidden }),
  enter: (overlay) => {
    const former = document.activeElement;
    if (overlay instanceof HTMLElement) {
      overlay.tabIndex = -1;
      overlay.style.outline = 'none';
      overlay.focus({ preventScroll: true });
      overlay.addEventListener('scroll', stayInPlace, { capture: true });
      overlay.addEventListener('keydown', stayWithin);
    }
    return () => {
      // The focus is restored only if nothing else has taken it meanwhile.
      const isLost = document.activeElement === document.body;
      if (isLost && former instanceof HTMLElement) former.focus({ preventScroll: true });
    };
  },
  hold: (cover) => {
    const covered = cover instanceof HTMLElement ? cover.parentElement : null;
    const types = ['keydown', 'beforeinput'];
    for (const type of types) covered?.addEventListener(type, refuseKey, { capture: true });
    return () => {
      for (const type of types) covered?.removeEventListener(type, refuseKey, { capture: true });
    };
  },
  take: (element) => {
    if (!(element instanceof HTMLElement)) return;
    const choice = element.querySelector<HTMLElement>('[aria-checked="true"]');
    const target = element.hasAttribute('tabindex') ? element : (choice ?? getCells(element)[0]);
    // One frame later, so that an overlay that opens now can first remember the focused element.
    requestAnimationFrame(() => {
      // Into the search above a list that loads late, somebody may already be typing. The next space
      // would press the option instead.
      if (document.activeElement?.matches('input, textarea')) return;
      target?.focus({ preventScroll: true });
    });
  },
  walk: (columns, turnPage) => ({
    onKeyDown: (event: KeyboardEvent) => {
      const grid = event.currentTarget as HTMLElement;
      const cells = getCells(grid);
      const from = cells.indexOf(document.activeElement as HTMLElement);
      const by = getStep(event.key, columns);
      if (from < 0 || by === 0) return;
      event.preventDefault();
      const to = from + by;
      if (cells[to]) cells[to].focus();
      else if (turnPage?.(by > 0 ? 1 : -1)) {
        requestAnimationFrame(() => {
          const turned = getCells(grid);
          turned[by > 0 ? to - cells.length : turned.length + to]?.focus();
        });
      }
    },
  }),
  step: (change) => ({
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'ArrowDown' && event.key !== 'ArrowUp') return;
      event.preventDefault();
      change(event.key === 'ArrowDown' ? 1 : -1);
    },
  }),
};
