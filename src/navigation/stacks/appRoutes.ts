/*
 * Maps each route name of the signed-in stack to the getters of its screens. The type demands an
 * entry for every name in `AppStackParams`, so a route that is declared there but missing here
 * doesn't compile. Each `import()` sits inside a function, so building this table loads none of
 * those modules. The second argument of `lazyScreen` outlines the fallback that is shown
 * meanwhile; without it the plain `ScreenFallback` appears. Options matter where a route departs
 * from the defaults of `RouteStack`: `TeamLeavesScreen`, for example, turns the back gesture on,
 * which is off otherwise.
 */
import type { AppStackParams } from '@/core/navigation/RouteParams';
import { BottomTabsV2 } from '../tabs/BottomTabsV2';
import { lazyScreen } from './lazyScreen';
import type { RouteTable } from './RouteTable';

/**
 * The routes of a signed-in employee. Those with `firstGeneration` have two screens, one for each
 * generation.
 */
export const APP_ROUTES: RouteTable<AppStackParams> = {
  BottomTabs: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/tabs/BottomTabs')),
    // Unlike the other screens, these tabs are imported statically, so they are loaded together
    // with this table and need no fallback when the stack first opens on them. The first
    // generation's tabs are still loaded on demand. The arrow function is needed because a route
    // holds a getter that returns a component, not the component itself.
    screen: () => BottomTabsV2,
  },
  PeakHoursAttendanceScreen: {
    screen: lazyScreen(() => import('@/firstGeneration/Punch/PeakHoursAttendanceScreen')),
  },
  WelcomeEwaScreen: {
    screen: lazyScreen(() => import('@/screens/App/WageAccess/WelcomeEwaScreen')),
  },
  IqamaDetailsScreen: {
    screen: lazyScreen(() => import('@/screens/App/WageAccess/IqamaDetailsScreen')),
  },
  VerifyIdentityScreen: {
    screen: lazyScreen(() => import('@/screens/App/WageAccess/VerifyIdentityScreen')),
  },
  StartSurveyScreen: {
    screen: lazyScreen(() => import('@/screens/App/Survey/StartSurveyScreen')),
  },
  SurveyQuestionsScreen: {
    screen: lazyScreen(() => import('@/screens/App/Survey/SurveyQuestionsScreen')),
  },
  BioMetricScreen: {
    screen: lazyScreen(() => import('@/screens/Auth/BioMetricScreen/BioMetricRoute')),
    options: { presentation: 'fullScreenModal' },
  },
  KelvoAiScreen: {
    screen: lazyScreen(() => import('@/screens/App/Assistant/KelvoAiScreen')),
  },
  ProfileScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Profile/ProfileScreen')),
    screen: lazyScreen(() => import('@/screens/App/Profile/ProfileV2Screen')),
  },
  NotificationScreen: {
    screen: lazyScreen(() => import('@/firstGeneration/Notifications/NotificationScreen')),
  },
  TeamLeavesScreen: {
    firstGeneration: lazyScreen(
      () => import('@/firstGeneration/Requests/TeamLeaves/TeamLeavesScreen'),
    ),
    screen: lazyScreen(() => import('@/screens/App/TeamLeaves/TeamLeavesScreen'), {
      title: 'label.team_leaves',
      hasCards: true,
    }),
    options: { presentation: 'card', gestureEnabled: true },
  },
  NotificationScreenV2: {
    firstGeneration: lazyScreen(
      () => import('@/firstGeneration/Notifications/NotificationTabsScreen'),
    ),
    screen: lazyScreen(() => import('@/screens/App/Notification/NotificationScreenV2')),
  },
  RequestSubmissionScreen: {
    screen: lazyScreen(
      () => import('@/screens/App/RequestSubmissionScreen/RequestSubmissionScreen'),
    ),
  },
  ExpenseClaimsFormScreen: {
    screen: lazyScreen(() => import('@/screens/App/Spend/Forms/ExpenseClaimsFormScreen')),
    options: { gestureEnabled: true },
  },
  ExpenseClaimDetails: {
    screen: lazyScreen(() => import('@/screens/App/Spend/ExpenseClaims/ExpenseClaimDetails'), {
      title: 'spend.label.expense_details',
    }),
    options: { gestureEnabled: true },
  },
  ExpenseReportsFormScreen: {
    screen: lazyScreen(() => import('@/screens/App/Spend/Forms/ExpenseReportSubmission')),
    options: { gestureEnabled: true },
  },
  ReportDetailScreen: {
    screen: lazyScreen(
      () => import('@/screens/App/Spend/ExpenseReport/ReportDetails/ReportDetailScreen'),
    ),
    options: { gestureEnabled: true },
  },
  ReceiptScanningScreen: {
    screen: lazyScreen(() => import('@/screens/App/Spend/ReceiptScanning/ReceiptScanningScreen')),
  },
  RequestDetailScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Requests/RequestDetailScreen')),
    screen: lazyScreen(() => import('@/screens/App/RequestDetail/RequestDetailScreen')),
  },
  PersonalScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Profile/PersonalScreen')),
    screen: lazyScreen(() => import('@/screens/App/Personal/PersonalScreenV2'), {
      title: 'personal',
    }),
  },
  AttendanceScreen: {
    screen: lazyScreen(() => import('@/screens/App/Attendance/AttendanceScreen')),
  },
  EditPersonalScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Profile/EditPersonalScreen')),
    screen: lazyScreen(() => import('@/screens/App/EditPersonal/EditPersonalScreenV2'), {
      title: 'edit_personal',
    }),
  },
  OrganizationScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Profile/OrganizationScreen')),
    screen: lazyScreen(() => import('@/screens/App/Organization/OrganizationScreenV2'), {
      title: 'staffing',
    }),
  },
  EditOrganizationScreen: {
    screen: lazyScreen(() => import('@/screens/App/EditOrganization/EditOrganizationScreen'), {
      title: 'edit_staffing',
    }),
  },
  SalaryAndFinancialScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Salary/SalaryAndFinancialScreen')),
    screen: lazyScreen(
      () => import('@/screens/App/SalaryAndFinancial/SalaryAndFinancialScreenV2'),
      { title: 'salary_and_financial' },
    ),
  },
  PaySlipsScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Salary/PayslipsScreen')),
    screen: lazyScreen(() => import('@/screens/App/SalaryAndFinancial/PayslipsV2'), {
      title: 'payslips',
      hasCards: true,
    }),
  },
  PayslipDetailsScreen: {
    screen: lazyScreen(() => import('@/screens/App/SalaryAndFinancial/PayslipDetailsScreen')),
  },
  LoansScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Salary/LoansScreen')),
    screen: lazyScreen(() => import('@/screens/App/SalaryAndFinancial/LoanScreenV2'), {
      title: 'loans',
      hasCards: true,
    }),
  },
  ContractsScreen: {
    screen: lazyScreen(() => import('@/screens/App/Contracts/ContractsScreen'), {
      title: 'contracts',
    }),
  },
  LeavesScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Leaves/LeavesScreen')),
    screen: lazyScreen(() => import('@/screens/App/Leaves/LeavesScreenV2'), { title: 'leaves' }),
  },
  DocumentsScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Documents/DocumentsScreen')),
    screen: lazyScreen(() => import('@/screens/App/Documents/DocumentsScreenV2'), {
      title: 'documents',
    }),
  },
  DocumentRequestScreen: {
    screen: lazyScreen(() => import('@/screens/App/DocumentRequest/DocumentRequestScreen'), {
      title: 'document_Request',
    }),
  },
  AssetsScreen: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Assets/AssetsScreen')),
    screen: lazyScreen(() => import('@/screens/App/Assets/AssetsScreenV2'), { title: 'assets' }),
  },
  WebViewScreen: {
    screen: lazyScreen(() => import('@/screens/App/WebViewScreen/WebViewScreen')),
  },
  AnnouncementScreen: {
    screen: lazyScreen(() => import('@/firstGeneration/Announcements/AnnouncementScreen')),
  },
  AnnouncementDetailsScreen: {
    firstGeneration: lazyScreen(
      () => import('@/firstGeneration/Announcements/Details/AnnouncementDetailsScreenV1'),
    ),
    screen: lazyScreen(
      () => import('@/screens/App/Notification/AnnouncementDetails/AnnouncementDetailsScreen'),
    ),
  },
  QuickActionsSettingsScreen: {
    screen: lazyScreen(() => import('@/screens/App/QuickActions/QuickActionsSettingsScreen'), {
      title: 'quick_actions_add_new',
    }),
  },
  RequestRejectScreen: {
    screen: lazyScreen(() => import('@/screens/App/RequestRejectScreen/RequestRejectScreen')),
  },
  RequestsV2DetailsScreen: {
    screen: lazyScreen(() => import('@/screens/App/RequestsV2/Details/RequestsV2DetailsScreen')),
  },
  RequestsV2CommentAttachmentScreen: {
    screen: lazyScreen(
      () => import('@/screens/App/RequestsV2/CommentAttachment/RequestsV2CommentAttachmentScreen'),
    ),
  },
  RequestsV2CreateScreen: {
    screen: lazyScreen(() => import('@/screens/App/RequestsV2/Catalogue/RequestsV2CreateScreen'), {
      title: 'label.new_request',
    }),
  },
  ChangePasswordScreen: {
    screen: lazyScreen(() => import('@/screens/Auth/ChangePasswordScreen/ChangePasswordScreen')),
  },
  TeamScreenV2: {
    firstGeneration: lazyScreen(() => import('@/firstGeneration/Team/TeamScreen')),
    screen: lazyScreen(() => import('@/screens/App/Team/TeamScreenV2'), {
      title: 'label.employees_many',
    }),
  },
  MoreScreen: {
    screen: lazyScreen(() => import('@/screens/App/More/MoreScreen')),
    options: { presentation: 'fullScreenModal' },
  },
  ExpenseReportsScreen: {
    screen: lazyScreen(() => import('@/screens/App/Spend/ExpenseReport/ExpenseReportsScreen'), {
      title: 'spend.label.expense_reports',
      hasCards: true,
    }),
  },
  NotificationSettingsScreen: {
    screen: lazyScreen(() => import('@/screens/App/Settings/NotificationSettingsScreen')),
  },
  LanguageSettingsScreen: {
    screen: lazyScreen(() => import('@/screens/App/Settings/LanguageSettingsScreen'), {
      title: 'language',
    }),
  },
  NotificationDetailsScreen: {
    screen: lazyScreen(() => import('@/screens/App/Notification/NotificationDetailsScreen')),
  },
};
