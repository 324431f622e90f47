import type { RequestFormProps } from '../../form/RequestFormSettings';
import { OvertimeCompensationEdit } from './OvertimeCompensationEdit';
import { OvertimeForm } from './OvertimeForm';

/** The form of overtime for employees, or that of its compensation for approvers. */
export default function OvertimeRequestSubmission(props: RequestFormProps) {
  return props.params.isOvertimeCompensationEdit ? (
    <OvertimeCompensationEdit {...props} />
  ) : (
    <OvertimeForm {...props} />
  );
}
