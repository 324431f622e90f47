/** The colours of the dots that mark leaves, below a day and beside a tab. */
export const MY_LEAVE_COLOR = '#6D81F7';
export const TEAM_LEAVE_COLOR = '#D444F1';
