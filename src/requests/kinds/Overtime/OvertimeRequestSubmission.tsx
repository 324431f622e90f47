import type { RequestFormProps } from '../../form/RequestFormSettings';
import { OvertimeCompensationEdit } from './OvertimeCompensationEdit';
import { OvertimeForm } from './OvertimeForm';

/** Overtime as an employee files it, or its pay as an approver changes it. */
export default function OvertimeRequestSubmission(props: RequestFormProps) {
  return props.params.isOvertimeCompensationEdit ? (
    <OvertimeCompensationEdit {...props} />
  ) : (
    <OvertimeForm {...props} />
  );
}
