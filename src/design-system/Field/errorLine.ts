/** Of the first line of an error, the same in both languages. */
export const ERROR_LINE_HEIGHT = 20;

/**
 * Fields stand at least this far apart, which is room enough for what is wrong with the one above:
 * when an error comes, as the finger leaves a field, nothing moves away from under it. What is left
 * tells the error from the label below.
 */
export const FIELD_GAP = ERROR_LINE_HEIGHT + 4;

/** The first line takes no room of its own. `gap` lies between it and the field already. */
export const getErrorLine = (gap = 0) => ({ marginTop: -gap, marginBottom: -ERROR_LINE_HEIGHT });

/** Several lines take no room of their own, however many there are. */
export const getLongError = (lines: number) => ({
  minHeight: lines * ERROR_LINE_HEIGHT,
  marginBottom: -lines * ERROR_LINE_HEIGHT,
});
