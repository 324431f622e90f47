/** Height of a line of an error message, the same in both languages. */
export const ERROR_LINE_HEIGHT = 20;

/**
 * Minimum space between two fields. An error message fits into it, so nothing below moves when one
 * appears. The remaining 4 points separate the message from the next label.
 */
export const FIELD_GAP = ERROR_LINE_HEIGHT + 4;

/**
 * Style of an error message whose first line doesn't add to the field's height. `gap` is the space
 * that the layout puts between field and message.
 */
export const getErrorLine = (gap = 0) => ({ marginTop: -gap, marginBottom: -ERROR_LINE_HEIGHT });

/** Style of an error message of several lines that don't add to the field's height. */
export const getLongError = (lines: number) => ({
  minHeight: lines * ERROR_LINE_HEIGHT,
  marginBottom: -lines * ERROR_LINE_HEIGHT,
});
