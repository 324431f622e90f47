/** Settings for a `fetch` whose answer doesn't stay on the device: pay would outlive the session there. */
export type WithoutCache = RequestInit;
