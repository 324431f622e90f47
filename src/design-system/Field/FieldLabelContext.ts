import { createContext } from 'react';

/** Identifier of the label that names the controls beneath it for screen readers. */
export const FieldLabelContext = createContext<string | undefined>(undefined);
