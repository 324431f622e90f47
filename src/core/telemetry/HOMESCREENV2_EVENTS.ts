/** Analytics events of the home screens of both generations. */
export const HOMESCREENV2_EVENTS = {
  CLOCK_IN_AND_OUT_CLICKED: 'Mobile_Punch',
  PUNCH_CORRECTION_CLICKED: 'Mobile_Punch Correction Clicked',
  LEAVE_REQUEST_CLICKED: 'Mobile_Leave Request Clicked',
  OVERTIME_REQUEST_CLICKED: 'Mobile_Overtime Request Clicked',
  DROPDOWN_OPENED: 'Mobile_Requests Dropdown Opened',
  REQUEST_CLICKED: 'Mobile_Request Clicked',
  TEAM_REQUEST_CLICKED: 'Mobile_Team Request Clicked',
  ANNOUNCEMENT_CLICKED: 'Mobile_Announcement Clicked',
  BALANCE_CARD_VIEWED: 'Mobile_Balance Info Viewed',
  LEAVES_VIEW_MORE: 'MO_homepage_leaves_viewmore',
  NEW_REQUEST_CLICKED: 'Mobile_New Request Clicked',
} as const;
