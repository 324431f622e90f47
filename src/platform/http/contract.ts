/**
 * `fetch` settings that keep a response out of the HTTP cache, where salaries would outlast the
 * session.
 */
export type WithoutCache = RequestInit;
