/** Inputs for `fetch` with which no answer stays on the device: pay would outlive the session there. */
export type Unkept = Pick<RequestInit, 'credentials'>;
