type Status = { status?: string | null };

/**
 * A numeric status would make every comparison throw, and one such row would break its whole list.
 */
export const withStatusText = <Row extends Status>(row: Row): Row =>
  typeof row.status === 'number' ? { ...row, status: String(row.status) } : row;
