/** A place where punching is permitted. */
export type PunchLocation = {
  id: number;
  /** Degrees, sent as text or number. */
  latitude: string | number;
  longitude: string | number;
  /** Metres. */
  radius: number;
  address_ar?: string | null;
  address_en?: string | null;
  address_i18n?: string | null;
  /** Offset from UTC in seconds. Without it, the location counts as UTC+3. */
  timezone?: number;
};
