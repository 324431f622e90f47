import type { RequestDrawing } from './RequestDrawing';

/** One kind in a chooser. */
export type RequestKindItem = {
  /** Class name that must be among the kinds open to the employee. */
  check: string;
  icon: RequestDrawing;
  /** Shown translated, and handed to the form's route as the kind of request. */
  label: string;
  isChecked?: boolean;
  /** Identifier of a kind that the company defined. */
  id?: number;
};
