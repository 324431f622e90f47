import type { AllowedExcuseType } from '@/data/attendance/employeePolicyQuery';
import { useExcuseRequest } from '@/data/requests/excuse/useExcuseRequest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { findShift } from '../../form/findShift';
import { useDayRecord } from '../../form/useDayRecord';
import type { ExcuseValues } from './ExcuseValues';

type Form = { values: ExcuseValues; employeeId: number; request?: RequestDetails };

/** The excuse together with what the service says about its day. */
export function useExcuseContext(
  { values, employeeId, request }: Form,
  types: readonly AllowedExcuseType[] = [],
) {
  // The calendar may preselect a type that the company doesn't allow this employee.
  const isAllowed = types.some(({ key }) => key === values.type);
  const excuse: ExcuseValues = isAllowed ? values : { ...values, type: '' };
  const day = useDayRecord(employeeId, excuse.date);
  const shift = findShift(excuse, day.record);
  const limits = useExcuseRequest(employeeId, {
    excuse_request: {
      // The shift isn't known before the day has loaded.
      date: day.isLoading ? '' : excuse.date,
      excuse_type: excuse.type,
      reason_type: excuse.reasonType,
      employee_shift_id: shift?.id,
      id: request?.id,
    },
  });
  const isDayKnown = !day.isLoading && !day.error;
  return {
    excuse,
    day,
    shift,
    limits,
    isReady: isDayKnown && !day.query.isFetching && !limits.isFetching,
    context: { day: day.record, isDayKnown, limits: limits.data, request },
  };
}
