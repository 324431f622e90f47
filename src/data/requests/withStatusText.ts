type Status = { status?: string | null };

/** A status that is no text would end whatever compares it, such as a whole list for one odd row. */
export const withStatusText = <Row extends Status>(row: Row): Row =>
  typeof row.status === 'number' ? { ...row, status: String(row.status) } : row;
