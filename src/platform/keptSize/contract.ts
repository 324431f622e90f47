/**
 * What a list measures of a row. In a browser a row that is out of sight has no size; the list would
 * take it for empty, and have lost its place when it is shown again.
 */
export type KeepSize = <Row extends object>(row: Row) => Row;
