import type { Decimal } from './SpendRecords';

export type SpendCurrency = { value: string; name_i18n: string; label_i18n?: string };
export type SpendOption = { value: string; label_i18n: string };

/** A list, or the same entries in a record with arbitrary keys. */
export type Entries<Entry> = Entry[] | Record<string, Entry>;

export type SpendConstants = {
  currency?: { supported?: Entries<SpendCurrency>; account?: { name_i18n?: string } };
  expense_report?: {
    statuses?: SpendOption[];
    accounting_sync_statuses?: SpendOption[];
    payroll_sync_statuses?: SpendOption[];
  };
  expense_claim?: { statuses?: SpendOption[] };
};

export type SpendCategory = {
  id: number;
  name_i18n: string;
  name_en?: string;
  category_type?: string;
  sub_categories?: { id: number; name_i18n: string }[];
};

/** Exchange rates by currency pair, such as "USD_SAR". */
export type FxRates = { rates?: Record<string, Decimal> };

export type EmployeeListEntry = {
  id: number;
  name_i18n?: string;
  name?: string;
  job_title_i18n?: string | null;
};
