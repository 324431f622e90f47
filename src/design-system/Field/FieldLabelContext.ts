import { createContext } from 'react';

type FieldLabel = {
  /** Under which a browser finds it. */
  id: string;
  /** For phones: where the label is pressed for its control, it is hidden from their screen readers. */
  text: string | undefined;
};

/** The label that names the controls beneath it for screen readers. */
export const FieldLabelContext = createContext<FieldLabel | undefined>(undefined);
