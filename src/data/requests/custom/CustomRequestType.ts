import type { RequestDetails, RequestPerson } from '../RequestDetails';

type Named = { name_en: string; name_ar: string };
/** A field without a position isn't part of the form. */
type Placed = { position?: number | null; is_optional?: boolean };

/** The fields in a kind of request that a company has defined itself. */
export type CustomFields = {
  date?: (Placed & {
    is_range?: boolean;
    start_date_name_en: string;
    start_date_name_ar: string;
    end_date_name_en?: string;
    end_date_name_ar?: string;
  })[];
  text?: (Placed & Named & { is_long?: boolean })[];
  number?: (Placed & Named)[];
  multiple_choice?: (Placed & Named & { is_multiple?: boolean; possible_values: string[] })[];
  employees_selector?: (Placed & Named)[];
  /** Files are the request's attachments. */
  attachment?: Placed & { is_enabled?: boolean };
};

export type CustomRequestTypeVersion = { fields?: CustomFields };

export type CustomRequestType = { id: number; active_version?: CustomRequestTypeVersion };

/** The value of one field, with the names of the field. */
export type CustomRequestMetadataEntry = Named & {
  type: Exclude<keyof CustomFields, 'attachment'>;
  value: string[];
};

export type CustomRequestDetails = RequestDetails & {
  /** The form as it was when the request was filed. */
  request_type_version?: CustomRequestTypeVersion | null;
  /** The employees whose ids are in the answers. */
  selected_employees?: RequestPerson[] | null;
  metadata?: { fields_value?: CustomRequestMetadataEntry[] } | null;
};
