import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import {
  type CalendarType,
  useGetApplicableLeaveRequests,
} from '@/data/attendance/attendanceQueries';
import { EmployeePolicyType, useEmployeePolicies } from '@/data/attendance/employeePolicyQuery';
import { filterRequest } from '@/data/requests/filterRequest';
import type { RequestKindItem } from '@/data/requests/RequestKindItem';

/** The day for which somebody files a request, and the index of the shift. */
export type RequestTarget = { date: string; shiftIndex: number; mode: CalendarType };

/** The actions on a day in the attendance tab. */
export type AttendanceActions = {
  onNewRequest: (target: RequestTarget) => void;
  onShowRules: (shift: AttendanceShiftRecord) => void;
};

/**
 * The kinds of request that an employee may file for a day, and a function that opens their forms.
 */
export function useAttendanceRequests(employeeId: number | undefined) {
  const navigation = useAppNavigation();
  const applicable = useGetApplicableLeaveRequests(employeeId);
  const mayExcuse = applicable.data?.some(({ type }) => type === 'ExcuseRequest') ?? false;
  const policy = useEmployeePolicies(employeeId, EmployeePolicyType.Excuse, mayExcuse);
  // The policy decides which excuses are offered. If they appeared later, they would move the other
  // kinds.
  const missing = [applicable, mayExcuse && policy].find((query) => query && !query.data);
  const excuses = policy.data?.data?.allowed_excuse_types?.filter(({ key }) =>
    ['late_arrival', 'early_departure'].includes(key),
  );

  return {
    /** The query that is still loading or has failed, without which no kinds can be offered. */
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
