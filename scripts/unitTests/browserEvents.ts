/** Node has no window, but the browser versions of some device facilities listen to its events. */
const target = new EventTarget();

Object.assign(globalThis, {
  addEventListener: target.addEventListener.bind(target),
  removeEventListener: target.removeEventListener.bind(target),
  dispatchEvent: target.dispatchEvent.bind(target),
});
