/**
 * Makes a browser start faster. A phone needs none of it: styles cost it nothing there, and its
 * engine imports modules without copying them.
 */
export {};
