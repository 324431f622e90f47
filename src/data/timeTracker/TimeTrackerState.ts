import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';

export type TimeTrackerStatus =
  | 'no-schedule'
  /** Between shifts, or before the first. */
  | 'idle'
  | 'not-started'
  /** The window for punching in is over, but the shift is not. */
  | 'missed-start'
  | 'running'
  | 'on-break'
  | 'finished'
  | 'finished-missed-start';

/** The current shift's hours as minutes of the day; 0 without one. */
export type CurrentShiftTimes = {
  currentTimeShiftStart: number;
  currentTimeShiftEnd: number;
  currentTimeShiftClockInStart: number;
  currentTimeShiftClockInEnd: number;
  currentTimeShiftClockOutStart: number;
  currentTimeShiftClockOutEnd: number;
};

export type TimeTrackerState = {
  status: TimeTrackerStatus;
  /** "available": a break may be started. */
  breakState: 'not-available' | 'available' | 'running';
  /** The shift between whose first punch-in minute and last punch-out minute the present lies. */
  currentTimeShift?: EmployeeShift;
  nextShift?: EmployeeShift;
  /** The shift whose punches decide the status; undefined before the first punch. */
  currentStateShift?: EmployeeShift;
  /** Minutes worked today in all shifts except the running one. */
  timeBiasInMinutes: number;
  /** The day of the shifts, "YYYY-MM-DD". */
  date?: string;
} & CurrentShiftTimes;

/** The punch that is due now; undefined outside the windows for punching. */
export type TrackerPunchWindow = 'punch_in' | 'punch_out' | undefined;
