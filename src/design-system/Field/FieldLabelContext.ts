import { createContext } from 'react';

type FieldLabel = {
  /** ID of the label's element, for `aria-labelledby` in a browser. */
  id: string;
  /**
   * Text of the label, for phones. A label that can be pressed is hidden from their screen readers,
   * so the control needs its text.
   */
  text: string | undefined;
};

/** Passes the label of a `Field` to the control in it, as its accessibility label. */
export const FieldLabelContext = createContext<FieldLabel | undefined>(undefined);
