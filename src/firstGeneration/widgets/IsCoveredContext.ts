import { createContext } from 'react';

/** Home is still grey: whatever comes there moves nothing that people see. */
export const IsCoveredContext = createContext(false);
