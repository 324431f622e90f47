/**
 * Records that are passed as route parameters. The folder in `data/` that owns a record adds its
 * type to this interface:
 *
 *     declare module '@/core/navigation/RouteParams' {
 *       interface RouteRecords { requestDetails: RequestDetails }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: extended by the owners of the records.
export interface RouteRecords {}

type Loose = { id?: number | string; [field: string]: unknown };
type RecordOf<Name extends string> = Name extends keyof RouteRecords ? RouteRecords[Name] : Loose;

type Optional<Params> = Partial<Params> | undefined;

/** The employee whose data is shown; the signed-in one by default. */
type OfEmployee = Optional<{ user: RecordOf<'employee'> }>;

/** Parameters of both screens that show a request. */
type OfDetails = {
  /** Opened from a list of a team's requests. */
  sehaHrList?: boolean;
  /** The tab to open. */
  screen?: 'RequestsV2DetailsInfoScreen' | 'RequestsV2DetailsActivityScreen';
  /** Set when returning after a comment with a file was sent. The comment field is then cleared. */
  commentSentAt?: number;
};

export type RequestsV2DetailsRouteParams = OfDetails & {
  requestId: number;
  /** The employee who made the request; by default the signed-in one. */
  employeeId?: number;
  /** Type of the request, for records that don't contain it. */
  requestType?: string;
};

/** A period (dates as "YYYY-MM-DD"), and the leaves that the calendar counted in it. */
export type TeamLeavesRouteParams = {
  from: string;
  to: string;
  leaveDetails?: RecordOf<'leaveDetails'>;
};

export type RequestRejectRouteParams = {
  requestId: number;
  employeeId: number;
  /** Identifies the request together with its id: ids can be the same for two kinds of requests. */
  requestType?: string;
  /** "rejection" by default. */
  flow?: 'rejection' | 'correction' | 'cancellation';
  /** Id of an expense report, which is decided on in the spend service. */
  expenseReportId?: string;
};

export type RequestsV2CommentAttachmentRouteParams = {
  requestId: number;
  employeeId?: number;
  requestType: string;
  attachment: RecordOf<'commentAttachment'>;
  /** The text that was typed before the file was picked. */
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
  /** A leave request that has to be submitted together with its flight ticket. */
  leaveToFile?: {
    attribute: { employee_id: number | string; request_id?: number | string };
    body: { leave_request: object };
    /** The leave as its form knows it, if it is changed. */
    changed?: RecordOf<'requestDetails'>;
    /** Name of the draft of the leave's form, which is filed too. */
    leaveDraft: string;
    /** Name of the draft of the ticket form. It is kept while the leave's form is open. */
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
  /**
   * The photo from which a new claim is created. With `claim_id`, it is the photo of that claim,
   * which is still being processed.
   */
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
  /**
   * The chat reads the session from the storage, because a token must not be in the navigation
   * state.
   */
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
  /** The first step to show; by default the one where the person stopped. */
  OnboardingFormScreen: { stepName?: string } | undefined;
  OnboardingSettings: undefined;
};

/** The parameters of all routes of all navigators. */
export type RouteParams = BottomTabsParams &
  AppStackParams &
  AuthStackParams &
  OnboardingStackParams;
