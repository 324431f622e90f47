import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';

export type TimeTrackerStatus =
  | 'no-schedule'
  /** Between shifts, or before the first. */
  | 'idle'
  | 'not-started'
  /** May still be worked, though it is too late to punch in in time. */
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
  /** "available": may be started. */
  breakState: 'not-available' | 'available' | 'running';
  /** The one whose windows, from the first punch-in to the last punch-out minute, hold the present. */
  currentTimeShift?: EmployeeShift;
  nextShift?: EmployeeShift;
  /** The one that decided a status of working or of having worked. */
  currentStateShift?: EmployeeShift;
  /** Worked today in all shifts but the running one. */
  timeBiasInMinutes: number;
  /** To which the shifts belong, "YYYY-MM-DD". */
  date?: string;
} & CurrentShiftTimes;

/** The punch that is due now; none outside the windows for punching. */
export type TrackerPunchWindow = 'punch_in' | 'punch_out' | undefined;
