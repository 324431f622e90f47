/** In ms. A request that was loaded so recently counts as current. */
export const RECENT = 30_000;

/** Addresses of files may be signed anew for each response. */
const print = (record: unknown) =>
  JSON.stringify(record, (_, value) => (/^https?:/.test(String(value)) ? undefined : value));

/** Whether two responses about one request say the same. */
export const isSameRecord = (left: unknown, right: unknown): boolean =>
  print(left) === print(right);
