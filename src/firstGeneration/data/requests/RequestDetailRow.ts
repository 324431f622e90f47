import type { RequestListPerson } from '@/data/requests/RequestApprovalItem';
import type { RequestDrawing } from '@/data/requests/RequestDrawing';

/** One line of a request card: a value, or texts that are shown as pills. */
export type RequestDetailRow = {
  Icon: RequestDrawing;
  /** Already translated. */
  titleI18n?: string;
  value?: string;
  /** A text that is a request status ("cancellation") is shown with that status's label. */
  types?: string[];
  /** Shown at the end of the line. */
  rightIcon?: RequestDrawing;
  rightTitleValue?: string;
  /** Shown under the line as an employee. */
  bottomContent?: RequestListPerson;
  /** The service's value, shown as a badge. */
  seha_verification_status?: string;
};
