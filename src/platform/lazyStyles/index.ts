/** A phone's styles are plain records: making one costs nothing. */
export {};
