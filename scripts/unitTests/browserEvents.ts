/** Rules under test reach device facilities whose browser twins listen to the window. */
const target = new EventTarget();

Object.assign(globalThis, {
  addEventListener: target.addEventListener.bind(target),
  removeEventListener: target.removeEventListener.bind(target),
  dispatchEvent: target.dispatchEvent.bind(target),
});
