/*
 * Decides which records of an employee a viewer can open from the profile. A table gives each
 * record its texts, its route and the permission flags that open it. The flags are used to filter
 * the rows and are then dropped, so the result contains only what is needed to show and open a
 * record.
 */
import type { TranslationKey } from '@/i18n/i18n';
import type { ProfilePermissionFlags } from './useProfilePermissions';

/** The routes that show one employee's records. */
export type RecordRoute =
  | 'PersonalScreen'
  | 'OrganizationScreen'
  | 'SalaryAndFinancialScreen'
  | 'ContractsScreen'
  | 'LeavesScreen'
  | 'DocumentsScreen'
  | 'AssetsScreen'
  | 'AttendanceScreen';

/**
 * The title and subtitle are translation keys, which still have to be translated for display.
 */
export type ProfileRecord = {
  id: ProfileRecordId;
  title: TranslationKey;
  subtitle: TranslationKey;
  screen: RecordRoute;
};

export type ProfileRecordId =
  | 'personal'
  | 'staffing'
  | 'salary'
  | 'contract'
  | 'leaves'
  | 'documents'
  | 'assets'
  | 'attendance';

/**
 * The positions matter, because getProfileRecords takes the rows apart by order. Everything after
 * the fourth place is a permission flag. The type also accepts a row without flags, but that
 * record would never be shown, since `some` is false for an empty list. The salary row has two
 * flags, so a viewer with only `viewLoans` still gets it.
 */
type RecordRow = [
  id: ProfileRecordId,
  title: TranslationKey,
  subtitle: TranslationKey,
  screen: RecordRoute,
  ...rights: (keyof ProfilePermissionFlags)[],
];

/** The records of an employee. Any one of the permissions at the end of a row opens that record. */
const RECORDS: readonly RecordRow[] = [
  [
    'personal',
    'personal',
    'general_identification_address_info',
    'PersonalScreen',
    'viewPersonalAndOrgInfo',
  ],
  [
    'staffing',
    'staffing',
    'joining_date_job_title_employment_type',
    'OrganizationScreen',
    'viewPersonalAndOrgInfo',
  ],
  [
    'salary',
    'salary_and_financial',
    'salary_info_payslip_loans',
    'SalaryAndFinancialScreen',
    'viewSalaryAndFinancialInfo',
    'viewLoans',
  ],
  ['contract', 'contract', 'active_inactive_contract', 'ContractsScreen', 'viewContractInfo'],
  ['leaves', 'leaves', 'annual_leave_scheduled_and_history_info', 'LeavesScreen', 'viewLeaves'],
  [
    'documents',
    'documents',
    'id_iqama_passport_other_documents',
    'DocumentsScreen',
    'viewDocuments',
  ],
  ['assets', 'assets', 'allocated_and_returned_asset', 'AssetsScreen', 'viewAssets'],
  ['attendance', 'label.attendance', 'records_reports', 'AttendanceScreen', 'viewAttendance'],
];

/** The records that the signed-in employee may open, in the order of the page. */
export const getProfileRecords = (permissions: ProfilePermissionFlags): ProfileRecord[] =>
  RECORDS.filter(([, , , , ...rights]) => rights.some((right) => permissions[right])).map(
    ([id, title, subtitle, screen]) => ({ id, title, subtitle, screen }),
  );
