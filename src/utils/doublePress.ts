/**
 * Milliseconds in which a second press still belongs to the first one. What the first has opened must
 * not take it for a press outside, which would close it again.
 */
export const DOUBLE_PRESS = 400;
