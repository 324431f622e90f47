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
  /** Seconds from UTC; a place without it counts as UTC+3. */
  timezone?: number;
};
