/*
 * Reads the parts of a pay run under `/finance/payruns/`. The exported hooks differ only in path,
 * cache key and answer type; `usePayrunQuery` does the request, removes the outer `data` and
 * decides when a request may start. The answer types are only asserted, not checked at run time,
 * so nearly every field is optional or nullable and callers have to handle its absence.
 */
import type { QueryKey } from '@tanstack/react-query';
import { apiGet } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';

type Text = string | null;
type Amount = number | string | null;
type Currency = { code?: Text } | null;

/**
 * `Transaction` stays `unknown` for the parts whose transactions aren't described here, so their
 * content has to be narrowed before use.
 */
type PayrunPart<Transaction = unknown> = {
  total_amount?: Amount;
  transactions?: Transaction[] | null;
} | null;
type LeavingTransaction = { leaving_reason?: { text?: unknown }[] | null };
export type DaysTransaction = { days?: number | null; from?: Text; to?: Text };

/** What a pay run contains for an employee who leaves the company or goes on a long leave. */
export type PayrunSettlement = {
  currency?: Currency;
  net_salary?: Amount;
  additions_total?: Amount;
  deductions_total?: Amount;
  earnings?: {
    breakdown?: {
      eos_earnings?: PayrunPart;
      eos_settlement?: PayrunPart<LeavingTransaction>;
      leave_settlement?: PayrunPart;
      loan_settlements?: PayrunPart;
      working_days?: PayrunPart<DaysTransaction>;
      vacation_days?: PayrunPart<DaysTransaction>;
    } | null;
  } | null;
};

export type PayrunSummary = {
  currency?: Currency;
  summary?: {
    totals?: {
      /** The total that the company pays. */
      total_earnings?: Amount;
      total_net_salaries?: Amount;
      total_additions?: Amount;
      total_deductions?: Amount;
      outsourcing_costs?: Amount;
    } | null;
  } | null;
};

/** A remark that payroll staff added to a run. */
export type ManualRemark = {
  avatar_thumb?: Text;
  added_by_name?: Text;
  reason?: Text;
  attachment?: { document?: Text } | null;
};

export type EndOfService = {
  joining_date?: Text;
  notice_end_date?: Text;
  total_service_experience?: { years?: number; months?: number; days?: number } | null;
};

type Id = number | undefined;

/**
 * Loaded at each visit, because people decide on the amounts. Disabled until the ids of the run
 * and, where needed, of the employee are known.
 */
const usePayrunQuery = <Data>(
  payrunId: Id,
  queryKey: QueryKey,
  path: string,
  params?: { employee_id: Id },
) =>
  useQuery({
    queryKey,
    // Until the run's id is known, `path` contains the text "undefined", as in
    // `undefined/summary`. The `enabled` condition below keeps such a path from being requested
    // when a screen opens.
    queryFn: async () => (await apiGet<{ data?: Data }>(`/finance/payruns/${path}`, params)).data,
    staleTime: ALWAYS_STALE,
    enabled: Boolean(payrunId) && (!params || Boolean(params.employee_id)),
  });

/**
 * Both ids are in the key, so two employees of the same run don't share an entry. Passing
 * `employee_id` also makes the query wait for the employee; 0 only fills the key until then.
 */
export const usePayrunRemarks = (payrunId: Id, employeeId: Id) =>
  usePayrunQuery<PayrunSettlement>(
    payrunId,
    QueryKeys.finance.payrunRemarks(payrunId ?? 0, employeeId ?? 0),
    `${payrunId}/remarks`,
    { employee_id: employeeId },
  );

export const usePayrunSummary = (payrunId: Id) =>
  usePayrunQuery<PayrunSummary>(
    payrunId,
    QueryKeys.finance.payrunSummary(payrunId ?? 0),
    `${payrunId}/summary`,
  );

/**
 * The result is the object around the list, so callers read `manual_remarks` from it.
 */
export const useManualRemarks = (payrunId: Id) =>
  usePayrunQuery<{ manual_remarks?: ManualRemark[] | null }>(
    payrunId,
    QueryKeys.finance.manualRemarks(payrunId ?? 0),
    `${payrunId}/manual_remarks`,
  );

/**
 * Here the id follows a fixed segment: run 7 is read from `/finance/payruns/off_cycle/7/details`.
 */
export const useEndOfServiceDetails = (payrunId: Id) =>
  usePayrunQuery<{ request_details?: EndOfService | null }>(
    payrunId,
    QueryKeys.finance.endOfService(payrunId ?? 0),
    `off_cycle/${payrunId}/details`,
  );
