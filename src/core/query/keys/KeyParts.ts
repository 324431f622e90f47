/**
 * Ids are compared with their type in a key, so 5 and '5' are different entries.
 */
export type Id = number | string;
export type KeyRecord = object;
