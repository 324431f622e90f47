import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import {
  type CalendarType,
  useGetApplicableLeaveRequests,
} from '@/data/attendance/attendanceQueries';
import { EmployeePolicyType, useEmployeePolicies } from '@/data/attendance/employeePolicyQuery';
import { filterRequest } from '@/data/requests/filterRequest';
import type { RequestKindItem } from '@/data/requests/RequestKindItem';

/** The day, and which of its shifts, that somebody wants to file a request for. */
export type RequestTarget = { date: string; shiftIndex: number; mode: CalendarType };

/** What can be done with a day on screen. */
export type AttendanceActions = {
  onNewRequest: (target: RequestTarget) => void;
  onShowRules: (shift: AttendanceShiftRecord) => void;
};

/** The requests that an employee may file for a day, and the way to their forms. */
export function useAttendanceRequests(employeeId: number | undefined) {
  const navigation = useAppNavigation();
  const applicable = useGetApplicableLeaveRequests(employeeId);
  const mayExcuse = applicable.data?.some(({ type }) => type === 'ExcuseRequest') ?? false;
  const policy = useEmployeePolicies(employeeId, EmployeePolicyType.Excuse, mayExcuse);
  // The policy says which excuses there are: they would push the others aside.
  const missing = [applicable, mayExcuse && policy].find((query) => query && !query.data);
  const excuses = policy.data?.data?.allowed_excuse_types?.filter(({ key }) =>
    ['late_arrival', 'early_departure'].includes(key),
  );

  return {
    /** What has to load, or has failed to, before there is anything to choose from. */
    missing: missing || undefined,
    getKinds: ({ date, mode }: RequestTarget) =>
      filterRequest(applicable.data ?? [], date, mode, excuses),
    openForm: ({ label }: RequestKindItem, { date, shiftIndex }: RequestTarget) =>
      navigation.navigate('RequestSubmissionScreen', {
        request_type: label,
        user_id: employeeId,
        overtimeRequestData: { date, shiftIndex },
        excuseRequestData: { date, excuse_type: label, shiftIndex },
        businessTripData: { date },
        leaveRequestData: { date },
        correctionRequestData: { date, shiftIndex },
      }),
  };
}
