/*
 * Declares the state behind an employee's records, from team members and contracts to salary,
 * documents and onboarding. Most reducers here have starting values only; `personal` and
 * `documents` also list actions, whose empty entries keep nothing from the answer.
 */
import { createAnswerReducer } from '@/core/store/createAnswerReducer';

/**
 * Page 0 with 1 as the next page says that the first page is still to be requested. Here
 * `current_page + 1` equals `next_page` from the start.
 */
const NOTHING_LOADED = {
  current_page: 0,
  next_page: 1,
  per_page: 10,
  previous_page: null,
  total_entries: 0,
  total_pages: 0,
};

/**
 * The spread copies the defaults before `per_page` is overridden, so the shared object keeps its
 * 10. The order matters: with the spread last, 10 would replace the 30.
 */
export const teamMembers = createAnswerReducer({
  data: { team_members: [], pagination: { ...NOTHING_LOADED, per_page: 30 }, searchQuery: '' },
  error: null,
  fetching: false,
});

export const personal = createAnswerReducer(
  {
    data: {},
    error: null,
    fetching: false,
    nationalities: [],
    organizationInfo: {},
    banks: [],
    countries: [],
  },
  {
    'personal/editPersonalData': {},
    'personal/editOrganizationData': {},
    'personal/editBankDetailsData': {},
    'personal/createInfoChangeRequest': {},
    'personal/updateInfoChangeRequest': {},
  },
);

/**
 * Contracts and assets use the shared pagination object itself, not a copy, so changing it in
 * place would affect both.
 */
export const contracts = createAnswerReducer({
  data: { employee_contracts: [], pagination: NOTHING_LOADED },
  probation_period: null,
  error: null,
  fetching: false,
});

export const assets = createAnswerReducer({
  data: { employee_assets: [], pagination: NOTHING_LOADED },
  error: null,
  fetching: false,
});

export const leaves = createAnswerReducer({
  history: [],
  employeeYears: { employee_years: [] },
  leavesTypes: [],
});

/**
 * Loans come in pages of 5. The amounts start at 0, so they can be shown or added up before an
 * answer arrives.
 */
export const salaryAndFinancial = createAnswerReducer({
  salary: { salary_setting: [], total: 0 },
  is_payslips_sharing_enabled: null,
  payslips: { payslips: [], total_payslips: 0 },
  loans: {
    loans: [],
    pagination: { ...NOTHING_LOADED, per_page: 5 },
    total: { amount_total: 0, pending_amount_total: 0 },
  },
  latestSalaryRequestId: null,
  latestLoansRequestId: null,
  latestPayslipsRequestId: null,
});

export const documents = createAnswerReducer(
  {
    employmentFileTypes: [],
    iqamaAndPassport: null,
    employeeDocuments: [],
    companyDocuments: [],
    fetching: false,
    constantsTypes: [],
    bankCountries: [],
  },
  {
    'Docuemnt/uploadDocumentAdmin': {},
    'Docuemnt/uploadEmploymentFiles': {},
    'Docuemnt/createDocumentRequest': {},
    'Docuemnt/updateDocumentRequest': {},
  },
);

export const onboarding = createAnswerReducer({
  fetchingTemplate: false,
  template: [],
  validatingForm: false,
  submittingForm: false,
  customFields: [],
  loadingCustomFields: false,
  employeeDocs: [],
});
