/** One punch. */
export type AttendanceLog = {
  id: number;
  /** "10 March, 2026": the day to which the punch belongs, in the format that requests send. */
  date?: string | null;
  punch_type?: 'in' | 'out' | null;
  punch_type_i18n?: string;
  /** "08:00 AM" */
  punch_time?: string | null;
  /**
   * "manual" when an administrator entered the punch. A method that contains "geofencing" comes
   * with a position.
   */
  reporting_method?: string | null;
  reporting_method_i18n?: string;
  /** Spelled as the service spells it. */
  punche_inside_window?: boolean;
  location?: {
    latitude?: number | string | null;
    longitude?: number | string | null;
    name?: string | null;
    is_out_of_geo_location?: boolean;
  } | null;
  manual_log_info?: { created_by?: string | null; created_at?: string | null } | null;
  additional_info?: string | null;
};
