const listeners: (() => boolean)[] = [];

/** The newest listener is asked first, like on the phone. */
function dispatch(): boolean {
  return [...listeners].reverse().some((listener) => listener());
}

function guardHistory() {
  history.pushState('client', '');
}

let isStarted = false;

function start() {
  if (isStarted) return;
  isStarted = true;
  // The browser's back button would leave the page, so an extra history entry catches it. Browsers
  // skip entries that were added before any user gesture, hence the wait for the first touch.
  addEventListener('pointerdown', guardHistory, { once: true, capture: true });
  addEventListener('popstate', () => {
    if (dispatch()) guardHistory();
    else history.back();
  });
  // Text fields stop the propagation of key events, so this listens in the capture phase.
  const catchBack = (event: KeyboardEvent) => {
    const isBack = event.key === 'Escape' && !event.defaultPrevented && !event.isComposing;
    if (isBack && dispatch()) event.preventDefault();
  };
  document.addEventListener('keydown', catchBack, { capture: true });
}

export function onBackPress(listener: () => boolean): () => void {
  start();
  listeners.push(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
  };
}
