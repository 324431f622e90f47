type Text = string | null;
type Named = { id: number; name_i18n?: Text } | null;

export type IdentificationInfo = {
  nationality_id?: number | null;
  nationality_i18n?: Text;
  religion?: Text;
  religion_i18n?: Text;
  /** 1 is an iqama, 2 a national identity card. */
  document_type?: number | null;
  document_type_i18n?: Text;
  document_number?: Text;
  /** In the Hijri calendar, like `iqama_issue_date_hijri`. */
  iqama_expiry_date_ar?: Text;
  iqama_issue_date_hijri?: Text;
  iqama_issue_date?: Text;
  iqama_issue_place?: Text;
  passport_number?: Text;
  passport_issue_date?: Text;
  passport_issue_place?: Text;
  /**
   * Scans of identity documents; `category` is "id_iqama", "passport" or another one that the
   * company has defined.
   */
  attachments?: { id: number; category?: Text; category_i18n?: Text; file_url?: Text }[] | null;
};

export type EmployeeAddress = {
  building_number?: string | number | null;
  street_name?: Text;
  district?: Text;
  saudi_city?: Text;
  saudi_postal_code?: string | number | null;
  national_short_address?: Text;
  proof_attachment?: { id?: number; url?: Text } | null;
  /** These four only exist in Kuwait. */
  governorate?: Text;
  area?: Text;
  block?: Text;
  paci_number?: Text;
};

export type PaymentDetails = {
  /** "Bank" when the salary is paid to a bank account. */
  payment_type?: Text;
  /** "Bank Account" and "international_transfer" go to an IBAN, anything else to a salary card. */
  salary_type?: Text;
  bank_name_i18n?: Text;
  bank_country_type?: { id: number } | null;
  iban?: Text;
  account_number?: Text;
};

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    identificationInfo: IdentificationInfo;
    employeeAddress: EmployeeAddress;
  }
}

/** An employee's profile. Each part is present only for viewers with the permission to see it. */
export type EmployeeProfile = {
  code?: Text;
  first_name?: Text;
  last_name?: Text;
  full_name_en?: Text;
  full_name_ar?: Text;
  avatar?: Text;
  gender?: Text;
  gender_i18n?: Text;
  marital_status?: Text;
  marital_status_i18n?: Text;
  email?: Text;
  date_of_birth?: Text;
  telephone?: Text;
  country_phone_code?: Text;
  /** The country of the legal entity that employs the person. */
  entity_country_code?: Text;
  can_apply_for_info_change_request?: boolean;
  identification_info?: IdentificationInfo | null;
  address?: EmployeeAddress | null;

  payment_details?: PaymentDetails | null;
  currency?: { code?: Text } | null;

  joining_date?: Text;
  job_title?: Named;
  employment_type?: Named;
  department?: Named;
  business_unit?: Named;
  grade?: Named;
  location?: { id: number; address_i18n?: Text } | null;
  line_manager?: { name_i18n?: Text } | null;
  organization_entity?: { id: number } | null;
};

/** Whether the salary goes to an IBAN instead of a salary card. */
export const isPaidToIban = (payment: PaymentDetails | null | undefined): boolean =>
  payment?.salary_type === 'Bank Account' || payment?.salary_type === 'international_transfer';
