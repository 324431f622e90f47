/**
 * How a punch relates to the shift, as far as the client can tell. It decides on the message after
 * the punch.
 */
export const RequestsStateEnum = {
  PUNCHING: 0,
  LEAVE_EARLY: 1,
  ARRIVED_LATE: 2,
  OUT_OF_WINDOW: 3,
} as const;
export type RequestsState = (typeof RequestsStateEnum)[keyof typeof RequestsStateEnum];

/** The kind of request that the punch dialog offers beside the punch. */
export const RequestsTypeEnum = {
  Hide_Button: 0,
  SUBMIT_CORRECTION_REQUEST: 1,
  Take_THE_DAY_OFF_OR_CALL_IN_SICK: 2,
  SUBMIT_REQUEST: 3,
  SUBMIT_EXCUSE_REQUEST: 4,
} as const;
export type RequestsType = (typeof RequestsTypeEnum)[keyof typeof RequestsTypeEnum];
