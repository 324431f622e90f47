/*
 * Builds the cache keys for pay data and the accounting connection. Depending on the data, the
 * part after the kind is the employee or the payrun.
 */
import type { Id, KeyRecord } from './KeyParts';

export const finance = {
  all: () => ['finance'] as const,
  currencies: () => ['finance', 'currencies'] as const,
  salary: (employeeId: Id) => ['finance', 'salary', employeeId] as const,
  loans: (employeeId: Id) => ['finance', 'loans', employeeId] as const,
  payslips: (employeeId: Id) => ['finance', 'payslips', employeeId] as const,
  // The employee comes first, so a key cut off after it matches all payslip details of that
  // person.
  payslipDetails: (employeeId: Id, payslipId: Id) =>
    ['finance', 'payslipDetails', employeeId, payslipId] as const,
  payrunRemarks: (payrunId: Id, employeeId: Id) =>
    ['finance', 'payrunRemarks', payrunId, employeeId] as const,
  // Doesn't begin with "finance", so `all()` doesn't match it.
  transactionTypes: (params: KeyRecord) => ['transaction_types', params] as const,
  payrunSummary: (payrunId: Id) => ['finance', 'payrunSummary', payrunId] as const,
  manualRemarks: (payrunId: Id) => ['finance', 'manualRemarks', payrunId] as const,
  endOfService: (payrunId: Id) => ['finance', 'endOfService', payrunId] as const,
};

export const accounting = {
  connectionStatus: () => ['accounting', 'connectionStatus'] as const,
};
