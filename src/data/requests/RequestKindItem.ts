import type { RequestDrawing } from './RequestDrawing';

/** A kind of request in a picker. */
export type RequestKindItem = {
  /** Class name. The kind is offered only to employees who may file this class. */
  check: string;
  icon: RequestDrawing;
  /** Translation key of the name. The form's route receives it as the kind of request. */
  label: string;
  isChecked?: boolean;
  /** Id of a kind that the company has defined. */
  id?: number;
};
