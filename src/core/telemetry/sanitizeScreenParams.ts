/**
 * Turns route parameters into a short JSON text for reports, keeping only the fields listed here.
 * A new parameter stays out of the reports until its name is added.
 */
const TRACKED = [
  'id',
  'request_id',
  'request_type',
  'request_type_i18n',
  'status',
  'status_i18n',
  'type',
  'created_at',
  'view_only',
  'can_cancel',
  'can_notify',
];

type Fields = Record<string, unknown>;

function pickTracked(record: Fields): Fields | undefined {
  // Only null and undefined are left out, so `view_only: false` is kept.
  const entries = TRACKED.map((name) => [name, record[name]] as const).filter(
    ([, value]) => value !== null && value !== undefined,
  );
  return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}

/**
 * Route parameters may contain personal data, so only the fields that identify the page are
 * reported.
 */
export function sanitizeScreenParams(params: object | null | undefined): string | undefined {
  if (!params || Object.keys(params).length === 0) return undefined;
  try {
    const { request_detail } = params as { request_detail?: Fields };
    const ofRequest = request_detail && pickTracked(request_detail);
    // The nested request only counts if the top level has no tracked field: `{ id: 5,
    // request_detail: { id: 1 } }` gives '{"id":5}'.
    const tracked = pickTracked(params as Fields) ?? (ofRequest && { request_detail: ofRequest });
    return tracked ? JSON.stringify(tracked) : '[params without trackable fields]';
  } catch {
    return '[unserializable params]';
  }
}
