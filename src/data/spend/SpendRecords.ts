import type { ClaimStatus, OCRStatus, ReportStatus } from './spendStatuses';

type Id = number;
/** The service sends amounts as numbers or strings. */
export type Decimal = number | string;
type Maybe<Value> = Value | null | undefined;

/** `value` false: something is wrong, and the tag says what. */
export type SpendCheck = { value: boolean; tag_i18n?: string };

/** A titled bundle of claims, which reviewers approve step by step. */
export type ExpenseReportRecord = {
  id: Id;
  title?: string;
  description?: string | null;
  status: ReportStatus;
  /** The sum of its claims. */
  requested_amount?: Maybe<Decimal>;
  currency?: string;
  expense_claims_count?: number;
  employee_id?: Id;
  /** The person who created the report, if it belongs to another employee. */
  requester_employee_id?: Id | null;
  employee_name?: string;
  created_at?: string;
  submitted_at?: string | null;
  /** A reviewer has rejected the report for good. */
  prevent_resubmission?: boolean;
  valid?: SpendCheck | null;
  compliance?: SpendCheck | null;
  expense_claims_aggregations?: {
    manually_adjusted_claims?: number;
    non_compliant_count?: number;
    manually_adjusted_amount?: Decimal;
    currency?: string;
  } | null;
  next_approver_ids?: Id[];
  current_approval?: { id: Id; step_count?: number } | null;
};

/** One purchase, usually with its receipt. */
export type ExpenseClaimRecord = {
  id: Id;
  merchant?: string | null;
  /** In the company's currency. */
  amount?: Maybe<Decimal>;
  currency?: string;
  /** The amount paid, when that was in another currency. */
  original_amount?: Maybe<Decimal>;
  original_currency?: string | null;
  purchase_date?: string | null;
  created_at?: string;
  status: ClaimStatus;
  description?: string | null;
  spend_category_id?: Id | null;
  category?: string | null;
  employee_id?: Id;
  requester_employee_id?: Id | null;
  requester_name?: string;
  expense_report_id?: Id | null;
  expense_report?: {
    title?: string;
    status?: ReportStatus;
    prevent_resubmission?: boolean;
    requester_name?: string;
  } | null;
  attachment_url?: string | null;
  attachment_metadata?: { filename?: string; content_type?: string } | null;
  /** Only for claims that were created from the photo of a receipt. */
  ocr_status?: OCRStatus | null;
  valid?: SpendCheck | null;
  compliance?: (SpendCheck & { reason_i18n?: string }) | null;
  multi_currency?: {
    is_adjusted?: boolean;
    exchange_rate?: Decimal;
    auto_converted_amount?: Decimal;
    adjustment_reason?: string | null;
  } | null;
};

export type ReportApproval = {
  id: Id;
  status: 'pending' | 'approved' | 'rejected' | 'expired';
  step_count?: number;
  approver_employee_id?: Id | string | null;
  /** Undefined or empty when the step was approved by a rule and not by a person. */
  approver_name?: string | null;
  approver_role?: string;
  approved_at?: string | null;
  rejected_at?: string | null;
};

/** An approver to whom the report would go next. */
export type ApplicableApproval = { approver_role?: string };

export type ReportComment = {
  id: Id;
  employee_id?: Id;
  content?: string;
  created_at?: string;
  metadata?: { employee?: { full_name_i18n?: string; name?: string } } | null;
};

/**
 * The result of checking the company's spend policy. An error prevents sending, a warning doesn't.
 */
export type ComplianceResult = { errors?: string[]; warnings?: string[] };

/** The request body for creating, changing and checking a claim. */
export type ExpenseClaimPayload = {
  purchase_date: string;
  amount: number;
  original_amount?: number;
  attachment?: { content: string; content_type: string; filename: string };
  merchant?: string;
  spend_category_id?: Id;
  description?: string;
  expense_report_id: Id | string | null;
  original_currency?: string;
  currency?: string;
  exchange_rate?: number;
  adjustment_reason?: string;
};
