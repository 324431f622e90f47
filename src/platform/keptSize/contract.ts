/**
 * Gives a list the last visible size of a row. In a browser a hidden row measures 0 x 0, which
 * would make the list lose its scroll position.
 */
export type KeepSize = <Row extends object>(row: Row) => Row;
