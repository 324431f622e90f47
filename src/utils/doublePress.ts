/**
 * A second press within these milliseconds is part of a double press. If the first press has opened
 * a menu, the second must not count as a press outside, which would close it again.
 */
export const DOUBLE_PRESS = 400;
