/** The app's mark: a clock hand that is also a tick. */
export const appMark =
  '<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96" fill="none"><rect width="96" height="96" rx="22" fill="#101014"/><path d="M72 40a26 26 0 1 1-15-16" stroke="#fff" stroke-width="7" stroke-linecap="round"/><path d="M37 47l11 11 24-28" stroke="#fcb222" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/></svg>';
