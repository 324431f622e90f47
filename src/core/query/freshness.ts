/**
 * Values for `staleTime`: how long data counts as fresh, in ms. Older data is still shown, but
 * refetched by the next screen that shows it.
 */
export const ALWAYS_STALE = 0;
export const FIVE_MINUTES = 300_000;
export const TEN_MINUTES = 600_000;
export const TWENTY_MINUTES = 1_200_000;
export const HALF_AN_HOUR = 1_800_000;
export const ONE_HOUR = 3_600_000;
