/*
 * Keeps the answers of the leave loads in one state. Each load overwrites its own part, and all
 * parts but the summary have a fallback for an answer without data.
 */
import { createRequestReducer } from '../slices/createRequestReducer';
import type { LeaveRequestState } from './LeaveRequestState';
import * as actions from './leaveRequestActions';

const INITIAL: LeaveRequestState = {
  fetching: false,
  leave_types: [],
  toilBalance: null,
  isVacationSalary_enable: { value: false },
  requested_days: {},
  leave_summary: {},
  organization_configuration: null,
};

export const leaveRequestReducer = createRequestReducer(INITIAL, (follow) => {
  follow(actions.getLeaveTypes, {
    keep: (state, { data }) => {
      state.leave_types = data?.employee_leaves ?? [];
      state.toilBalance = data?.toil_balance ?? null;
    },
  });
  // Without a configuration in the answer, `value` becomes undefined and not the initial false.
  follow(actions.getVacationSalaryEnble, {
    keep: (state, { data }) => {
      state.isVacationSalary_enable.value = data?.organization_configuration?.value;
    },
  });
  follow(actions.getOrgconfigurations, {
    keep: (state, { data }) => {
      state.organization_configuration = data?.organization_configuration ?? null;
    },
  });
  // An answer without data clears the preview, so that figures for earlier dates don't stay
  // behind.
  follow(actions.requestNewLeaveDates, {
    keep: (state, { data }) => {
      state.requested_days = data ?? {};
    },
  });
  follow(actions.leaveSummary, {
    keep: (state, { data }) => {
      state.leave_summary.data = data;
    },
  });
  // The submissions are followed without `keep`, so nothing here copies their answers into the
  // state.
  follow(actions.submitLeaveRequest);
  follow(actions.updateLeaveRequest);
  follow(actions.leaveResumptionRequest);
  follow(actions.updateLeaveResumptionRequest);
  follow(actions.leaveExtendRequest);
});
