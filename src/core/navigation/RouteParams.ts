/**
 * Records that travel with a route. The folder in `data/` that owns a record names its type here:
 *
 *     declare module '@/core/navigation/RouteParams' {
 *       interface RouteRecords { requestDetails: RequestDetails }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the owners of the records.
export interface RouteRecords {}

type Loose = { id?: number | string; [field: string]: unknown };
type RecordOf<Name extends string> = Name extends keyof RouteRecords ? RouteRecords[Name] : Loose;

type Optional<Params> = Partial<Params> | undefined;

/** Another employee, whose screen is opened; the signed-in one when absent. */
type OfEmployee = Optional<{ user: RecordOf<'employee'> }>;

/** Of both screens that show a request. */
type OfDetails = {
  /** Opened from a list of a team's requests. */
  sehaHrList?: boolean;
  /** The tab to open. */
  screen?: 'RequestsV2DetailsInfoScreen' | 'RequestsV2DetailsActivityScreen';
  /** Set on the way back from a comment with a file: its text is no longer a draft. */
  commentSentAt?: number;
};

export type RequestsV2DetailsRouteParams = OfDetails & {
  requestId: number;
  /** Who asks; by default the signed-in employee. */
  employeeId?: number;
  /** For a record that doesn't say it itself. */
  requestType?: string;
};

/** A period, as "YYYY-MM-DD", and what the calendar counted in it. */
export type TeamLeavesRouteParams = {
  from: string;
  to: string;
  leaveDetails?: RecordOf<'leaveDetails'>;
};

export type RequestRejectRouteParams = {
  requestId: number;
  employeeId: number;
  /** By default a rejection. */
  flow?: 'rejection' | 'correction' | 'cancellation';
  /** Of a report, which the spend service decides on. */
  expenseReportId?: string;
};

export type RequestsV2CommentAttachmentRouteParams = {
  requestId: number;
  employeeId?: number;
  requestType: string;
  attachment: RecordOf<'commentAttachment'>;
  /** What was typed before the file was picked. */
  comment?: string;
};

type ExpenseScope = 'myself' | 'myself_subordinates' | 'all';

export type RequestSubmissionScreenParams = {
  /** A short alias ("leave"), a request class name, or the name of a custom kind. */
  request_type: string;
  request_id?: number;
  user_id?: number;
  employee_name?: string;
  screenTitle?: string;
  requestDetails?: RecordOf<'requestDetails'>;
  leaveDetail?: RecordOf<'requestDetails'>;
  leaveRequest?: 'extend' | 'resume';
  runningLeave?: RecordOf<'runningLeave'>;
  overtimeRequestData?: { date?: string; shiftIndex?: number };
  excuseRequestData?: { date?: string; excuse_type?: string; shiftIndex?: number };
  businessTripData?: { date?: string };
  leaveRequestData?: { date?: string };
  correctionRequestData?: { date?: string; shiftIndex?: number };
  isOvertimeCompensationEdit?: boolean;
  /** A leave that waits for its flight ticket, to be filed with it. */
  leaveToFile?: {
    attribute: { employee_id: number | string; request_id?: number | string };
    body: { leave_request: object };
    /** Keeps what is entered for the ticket, for as long as the leave's own form is open. */
    ticketDraft: string;
  };
};

export type ReportDetailParams = {
  report_id: string | number;
  report_status?: string;
  scope?: ExpenseScope;
};

export type ExpenseClaimDetailsParams = { claim_id: string | number; scope?: ExpenseScope };

export type ExpenseReportFormParams = {
  title?: string;
  report_id?: string | number;
  scope?: ExpenseScope;
};

export type ExpenseClaimFormParams = {
  title?: string;
  report_id?: string | number;
  scope?: ExpenseScope;
  claim_id?: string | number;
  claimStatus?: string;
  /** The photo with which a new claim begins; with a claim, the one that is being read. */
  imageUri?: RecordOf<'uploadedReceipt'>;
  reportTitle?: string;
};

export type BottomTabsParams = {
  HomeScreen: undefined;
  AttendanceScreen: OfEmployee;
  RequestsTabsScreen: Optional<{
    screen: 'RequestsV2ListMyScreen' | 'RequestsV2ListTeamScreen';
    resetRequests: boolean;
    requestType: string;
  }>;
  SpendTabScreen: undefined;
  NewRequestScreen: undefined;
  TeamScreen: undefined;
  ProfileScreen: Optional<{ userData: RecordOf<'employee'> }>;
  MoreTabScreen: undefined;
};

/** A tab and its parameters, as `BottomTabs` takes them. */
type NestedTab = {
  [Name in keyof BottomTabsParams]: { screen: Name; params?: BottomTabsParams[Name] };
}[keyof BottomTabsParams];

export type AppStackParams = {
  BottomTabs: NestedTab | undefined;
  PeakHoursAttendanceScreen: undefined;
  WelcomeEwaScreen: undefined;
  IqamaDetailsScreen: undefined;
  VerifyIdentityScreen: undefined;
  StartSurveyScreen: { id: string };
  SurveyQuestionsScreen: { id: string };
  BioMetricScreen: undefined;
  /** The chat takes the session from the storage: a token has no place in the navigator's state. */
  KelvoAiScreen: Optional<{ isFirstSession: boolean }>;
  ProfileScreen: Optional<{ userData: RecordOf<'employee'> }>;
  NotificationScreen: Optional<{ category_type: string }>;
  TeamLeavesScreen: TeamLeavesRouteParams;
  NotificationScreenV2: Optional<{ category_type: string }>;
  RequestSubmissionScreen: RequestSubmissionScreenParams;
  ExpenseClaimsFormScreen: ExpenseClaimFormParams | undefined;
  ExpenseClaimDetails: ExpenseClaimDetailsParams;
  ExpenseReportsFormScreen: ExpenseReportFormParams | undefined;
  ReportDetailScreen: ReportDetailParams;
  ReceiptScanningScreen: undefined;
  RequestDetailScreen: OfDetails & { request_detail: RecordOf<'requestDetail'> };
  PersonalScreen: OfEmployee;
  AttendanceScreen: OfEmployee;
  EditPersonalScreen: OfEmployee;
  OrganizationScreen: OfEmployee;
  EditOrganizationScreen: OfEmployee;
  SalaryAndFinancialScreen: OfEmployee;
  PaySlipsScreen: OfEmployee;
  PayslipDetailsScreen: { userId: number; payslipID: number };
  LoansScreen: OfEmployee;
  ContractsScreen: OfEmployee;
  LeavesScreen: OfEmployee;
  DocumentsScreen: OfEmployee;
  DocumentRequestScreen: {
    user?: RecordOf<'employee'>;
    type: 'ID/iqama-passport' | 'employee-doc';
    identification_info?: RecordOf<'identificationInfo'> | null;
    address?: RecordOf<'employeeAddress'> | null;
    requestDetails?: RecordOf<'requestDetails'>;
  };
  AssetsScreen: OfEmployee;
  WebViewScreen: Optional<{ html: string; url: string }>;
  AnnouncementScreen: undefined;
  AnnouncementDetailsScreen: { announcementRecipient: RecordOf<'announcementRecipient'> };
  QuickActionsSettingsScreen: undefined;
  RequestRejectScreen: RequestRejectRouteParams;
  RequestsV2DetailsScreen: RequestsV2DetailsRouteParams;
  RequestsV2CommentAttachmentScreen: RequestsV2CommentAttachmentRouteParams;
  RequestsV2CreateScreen: undefined;
  ChangePasswordScreen: undefined;
  TeamScreenV2: undefined;
  MoreScreen: undefined;
  ExpenseReportsScreen: undefined;
  NotificationSettingsScreen: undefined;
  LanguageSettingsScreen: undefined;
  NotificationDetailsScreen: { notification: RecordOf<'inboxNotification'> };
};

export type TwoFactorAuthenticationParams = { loginId: string; isPhoneLoginEnabled: boolean };
export type SignInScreenParams = Optional<{ company_name: string; loginId: string }>;
export type EmailSentScreenParams = { email_address: string; company_name: string };
export type ForgetPasswordScreenParams = { company_name: string };
export type CreateNewPasswordScreenParams = Optional<{
  token: string;
  slug: string;
  otpCode: string;
  loginId: string;
  titile: string;
}>;
export type ChangeNewPasswordScreenParams = { login: string; slug: string; old_password: string };
export type OTPScreenParams = { login: string; password: string; company_name: string };
export type OrganisationListScreenParams = TwoFactorAuthenticationParams & {
  organisations: RecordOf<'lookupOrganisation'>[];
};
export type ResetPassOtpScreenParams = {
  loginId: string;
  slug: string;
  password?: string;
  password_confirmation?: string;
};

export type AuthStackParams = {
  LoginContainer: undefined;
  TwoFactorAuthentication: TwoFactorAuthenticationParams;
  CompanyUrlScreen: undefined;
  SignInScreen: SignInScreenParams;
  EmailSentScreen: EmailSentScreenParams;
  ForgetPasswordScreen: ForgetPasswordScreenParams;
  CreateNewPasswordScreen: CreateNewPasswordScreenParams;
  ChangeNewPasswordScreen: ChangeNewPasswordScreenParams;
  OTPScreen: OTPScreenParams;
  OrganisationListScreen: OrganisationListScreenParams;
  WebViewScreen: Optional<{ html: string; url: string }>;
  ResetPassOtpScreen: ResetPassOtpScreenParams;
};

export type OnboardingStackParams = {
  OnboardingWelcomeScreen: undefined;
  OnboardingOverviewScreen: undefined;
  /** The step to begin with; where the person left off when absent. */
  OnboardingFormScreen: { stepName?: string } | undefined;
  OnboardingSettings: undefined;
};

/** The parameters of every route, whichever navigator holds it. */
export type RouteParams = BottomTabsParams &
  AppStackParams &
  AuthStackParams &
  OnboardingStackParams;
