import { createContext } from 'react';

/**
 * True while placeholders cover home: content may then change its height without anything visible
 * moving.
 */
export const IsCoveredContext = createContext(false);
