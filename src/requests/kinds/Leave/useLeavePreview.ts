import { useState } from 'react';
import { type Control, useFormState } from 'react-hook-form';
import { useAnswer } from '@/core/store/useAnswer';
import { requestNewLeaveDates } from '@/data/requests/leave/leaveRequestActions';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { SharedValues } from '../../form/RequestFormSettings';
import type { LeaveValues } from './LeaveValues';
import { getPreviewQuestion, isSick } from './leaveRules';

type Form = {
  employeeId: number;
  request?: RequestDetails;
  control: Control<LeaveValues & SharedValues>;
};

/** The days that the service would deduct for this leave, once its dates are known. */
export function useLeavePreview({ employeeId, request, control }: Form, leave: LeaveValues) {
  const { usesToilFirst, isPregnancy } = useFormState({ control }).dirtyFields;
  const [isTicked, setIsTicked] = useState(false);
  // Stays true when the checkbox is reset, which clears its dirty flag.
  if (!isTicked && (usesToilFirst || isPregnancy)) setIsTicked(true);
  // For an edited leave, the service would deduct the days a second time.
  const isAsked = !request?.leave_type || !!leave.half || isTicked;
  const params = isAsked ? getPreviewQuestion(leave) : undefined;
  const attribute = { employee_id: employeeId };
  const answer = useAnswer(requestNewLeaveDates, params && { attribute, params });
  const preview = answer.data?.data;
  return {
    query: answer,
    preview,
    isLoading: answer.isLoading,
    error: answer.isLoadingError ? answer.error : null,
    onRetry: () => void answer.refetch(),
    /**
     * The sick leave is outside the current sick-leave year: `SickLeaveApprovalSheet` must ask
     * first.
     */
    needsDecision:
      isSick(leave) &&
      !!(
        preview?.update_employee_leave_required ||
        preview?.archive_or_update_employee_leave_required
      ),
  };
}
