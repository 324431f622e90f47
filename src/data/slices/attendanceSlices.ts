/*
 * Declares the state for attendance, overtime, excuse, leave and correction requests. Each reducer
 * gets its starting values and a table from action names to what their answers change. In such an
 * entry, `keep` maps a state field to a path in the answer or to a function that computes the
 * value, and `flag` names the loading field. An empty entry stores nothing from the answer, which
 * suits submissions and updates.
 */
import { createAnswerReducer } from '@/core/store/createAnswerReducer';
import type { RequestStatistics } from '../attendance/attendanceRequestActions';
import type { ApplicableRequestType } from '../requests/RequestDetails';

/**
 * Shape of a setting in the answer; `value` may be absent, so readers have to treat `undefined`
 * like off.
 */
type Switch = { value?: boolean };

/**
 * The request kinds, punches and number of waiting requests belong to the employee who was
 * requested last.
 */
export const attendanceRequest = createAnswerReducer(
  {
    fetching: false,
    fetching_punches: false,
    applicable_Requests: [] as ApplicableRequestType[],
    punches_record: [],
    requests_statics: {} as { data?: RequestStatistics },
  },
  {
    'attendanceRequest/getApplicableRequests': {
      keep: { applicable_Requests: 'data.request_types' },
    },
    'attendanceRequest/getPunchesRecord': {
      flag: 'fetching_punches',
      keep: { punches_record: 'data.attendance_logs' },
    },
    'attendanceRequest/getRequestsStatistics': {
      flag: null,
      keep: { requests_statics: ({ data }: { data?: RequestStatistics }) => ({ data }) },
    },
  },
);

/**
 * Policies and compensation are kept as the whole answer, so their readers still have to go
 * through its `data`, if it has one. `records_data` holds only what was under `data`.
 */
export const overtimeRequest = createAnswerReducer(
  { records_data: [], fetching: false, request_policies: {}, request_compensation: {} },
  {
    'overtimeRequest/getRecordsDetail': { keep: { records_data: 'data' } },
    'overtimeRequest/getRequestPolicies': { keep: { request_policies: (answer) => answer } },
    'overtimeRequest/getOvertimeRequestCompensation': {
      keep: { request_compensation: (answer) => answer },
    },
    'overtimeRequest/submitOvertimeRequest': {},
    'overtimeRequest/editOvertimeRequest': {},
  },
);

/**
 * The path `data.0` picks the entry at index 0: of an answer with `data: [a, b]`, only `a` is
 * kept. Until then the field is null, not an empty list.
 */
export const excuseRequest = createAnswerReducer(
  { fetching: false, shiftsResponse: null },
  {
    'ExcuseRequest/shifts': { keep: { shiftsResponse: 'data.0' } },
    'ExcuseRequest/createExcuseRequest': {},
    'ExcuseRequest/updateExcuseRequest': {},
  },
);

export const leaveRequest = createAnswerReducer(
  {
    fetching: false,
    leave_types: [],
    toilBalance: null,
    isVacationSalary_enable: { value: false },
    requested_days: {},
    leave_summary: {},
    organization_configuration: null,
  },
  {
    'leaveRequest/getLeaveTypes': {
      keep: { leave_types: 'data.employee_leaves', toilBalance: 'data.toil_balance' },
    },
    'leaveRequest/getVacationSalaryEnble': {
      keep: {
        // Reduces the configuration to its switch. An answer with `organization_configuration: {
        // value: true }` gives `{ value: true }`; one without a configuration gives `{ value:
        // undefined }`, which is as falsy as the starting value.
        isVacationSalary_enable: ({
          data,
        }: {
          data?: { organization_configuration?: Switch };
        }) => ({
          value: data?.organization_configuration?.value,
        }),
      },
    },
    'leaveRequest/getOrgconfigurations': {
      keep: { organization_configuration: 'data.organization_configuration' },
    },
    'leaveRequest/requestNewLeaveDates': { keep: { requested_days: 'data' } },
    'leaveRequest/leaveSummary': {
      keep: { leave_summary: ({ data }: { data?: object }) => ({ data }) },
    },
    'leaveRequest/submitLeaveRequest': {},
    'leaveRequest/updateLeaveRequest': {},
    'leaveRequest/leaveResumptionRequest': {},
    'leaveRequest/updateLeaveResumptionRequest': {},
    'leaveRequest/leaveExtendRequest': {},
  },
);

/**
 * `shiftsResponse` is a list here, whereas the field of the same name in `excuseRequest` holds a
 * single entry or null.
 */
export const correctionRequest = createAnswerReducer(
  { fetching: false, shiftsResponse: [], attendanceLog: {} },
  {
    'correctionRequest/getShiftRecordsData': { keep: { shiftsResponse: 'data' } },
    'correctionRequest/getPunchRecords': { keep: { attendanceLog: 'data' } },
    'correctionRequest/submitCorrectionRequest': {},
    'correctionRequest/updateCorrectionRequest': {},
  },
);
