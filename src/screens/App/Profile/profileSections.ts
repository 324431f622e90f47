import type { Translate, TranslationKey } from '@/i18n/i18n';
import type { ProfilePermissionFlags } from './useProfilePermissions';

/** The routes that show one employee's records. */
type RecordRoute =
  | 'PersonalScreen'
  | 'OrganizationScreen'
  | 'SalaryAndFinancialScreen'
  | 'ContractsScreen'
  | 'LeavesScreen'
  | 'DocumentsScreen'
  | 'AssetsScreen'
  | 'AttendanceScreen';
type SettingsRoute =
  'LanguageSettingsScreen' | 'ChangePasswordScreen' | 'NotificationSettingsScreen';

export type ProfileItem = {
  id: string;
  title: string;
  subtitle?: string;
  trailing: 'chevron' | 'externalLink' | 'switch' | 'logout';
  /** Opened for the employee whose profile this is. */
  screen?: RecordRoute;
  settingsScreen?: SettingsRoute;
  badge?: string;
  destructive?: boolean;
};

export type ProfileSectionId = 'hr' | 'support' | 'settings';
export type ProfileSectionModel = { id: ProfileSectionId; title: string; items: ProfileItem[] };

type RecordRow = [
  id: string,
  title: TranslationKey,
  subtitle: TranslationKey,
  screen: RecordRoute,
  ...rights: (keyof ProfilePermissionFlags)[],
];

/** What the company keeps about somebody; any one of the rights opens it. */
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

type Facts = {
  languageLabel: string;
  isOwnProfile: boolean;
  isChatSupportEnabled: boolean;
  isBiometricAvailable: boolean;
  isRedesignToggleVisible: boolean;
  permissions: ProfilePermissionFlags;
};

/** The rows that the signed-in employee may open on a profile; a section without rows is left out. */
export function getProfileSections(facts: Facts, t: Translate): ProfileSectionModel[] {
  const records = RECORDS.filter(([, , , , ...rights]) =>
    rights.some((right) => facts.permissions[right]),
  ).map(
    ([id, title, subtitle, screen]): ProfileItem => ({
      id,
      title: t(title),
      subtitle: t(subtitle),
      trailing: 'chevron',
      screen,
    }),
  );
  const sections: ProfileSectionModel[] = [
    { id: 'hr', title: t('hr'), items: records },
    { id: 'support', title: t('label.kelvo_support'), items: getSupportItems(facts, t) },
  ];
  if (facts.isOwnProfile) {
    sections.push({ id: 'settings', title: t('label.settings'), items: getSettings(facts, t) });
  }
  return sections.filter(({ items }) => items.length > 0);
}

function getSupportItems({ isChatSupportEnabled }: Facts, t: Translate): ProfileItem[] {
  const ideas: ProfileItem = {
    id: 'support',
    title: t('label.share_your_idea'),
    trailing: 'externalLink',
  };
  if (!isChatSupportEnabled) return [ideas];
  return [ideas, { id: 'contactSupport', title: t('contact_us'), trailing: 'chevron' }];
}

function getSettings(facts: Facts, t: Translate): ProfileItem[] {
  const biometric: ProfileItem = {
    id: 'biometric',
    title: t('label.enable_biometric_sign-in'),
    subtitle: t('Login faster'),
    trailing: 'switch',
    badge: t('label.new'),
  };
  const redesign: ProfileItem = {
    id: 'redesignToggle',
    // Only testers see it.
    title: 'Redesign [DEV/Beta only]',
    trailing: 'switch',
  };
  return [
    ...(facts.isBiometricAvailable ? [biometric] : []),
    {
      id: 'language',
      title: t('language'),
      subtitle: facts.languageLabel,
      trailing: 'chevron',
      settingsScreen: 'LanguageSettingsScreen',
    },
    {
      id: 'changePassword',
      title: t('change_password'),
      trailing: 'chevron',
      settingsScreen: 'ChangePasswordScreen',
    },
    {
      id: 'notifications',
      title: t('label.Notificationspreferences'),
      trailing: 'chevron',
      settingsScreen: 'NotificationSettingsScreen',
    },
    ...(facts.isRedesignToggleVisible ? [redesign] : []),
    { id: 'logout', title: t('logout'), trailing: 'logout', destructive: true },
  ];
}
