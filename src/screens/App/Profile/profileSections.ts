/*
 * Builds the list of sections and rows of a profile as plain data, without handlers. The facts
 * passed in decide which rows exist, and the translator turns keys into texts. A row either names
 * the screen it opens or is recognised by its id, under which the profile hook finds its action.
 */
import { getProfileRecords, type RecordRoute } from '@/data/profile/profileRecords';
import type { ProfilePermissionFlags } from '@/data/profile/useProfilePermissions';
import { type Translate, t as translate } from '@/i18n/i18n';

type SettingsRoute =
  'LanguageSettingsScreen' | 'ChangePasswordScreen' | 'NotificationSettingsScreen';

export type ProfileItem = {
  /**
   * Serves as the React key within a section and, for a row without a screen, as the key of its
   * action. Renaming it here means renaming it in the hook too.
   */
  id: string;
  title: string;
  subtitle?: string;
  trailing: 'chevron' | 'externalLink' | 'switch' | 'logout';
  /** The screen to open with the employee whose profile is shown. */
  screen?: RecordRoute | SettingsRoute;
  /**
   * Already translated, like the title and the subtitle, so the row renders it as it is.
   */
  badge?: string;
  destructive?: boolean;
};

/**
 * Each id is also a tab id, which is how a tab selects its section.
 */
export type ProfileSectionId = 'hr' | 'support' | 'settings';
export type ProfileSectionModel = { id: ProfileSectionId; title: string; items: ProfileItem[] };

/**
 * Everything the rows depend on, collected by the caller so that the functions below need no
 * hooks.
 */
type Facts = {
  languageLabel: string;
  isOwnProfile: boolean;
  isChatSupportEnabled: boolean;
  isBiometricAvailable: boolean;
  isRedesignToggleVisible: boolean;
  permissions: ProfilePermissionFlags;
};

/** The rows that the signed-in employee may open on a profile; a section without rows is left out. */
export function getProfileSections(facts: Facts, t: Translate = translate): ProfileSectionModel[] {
  // Permissions are applied by getProfileRecords, so each record it returns becomes a row that
  // opens its screen.
  const records = getProfileRecords(facts.permissions).map(
    ({ id, title, subtitle, screen }): ProfileItem => ({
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
  // Settings belong to the signed-in account, with entries such as password and sign-out, so they
  // don't appear on somebody else's profile.
  if (facts.isOwnProfile) {
    sections.push({ id: 'settings', title: t('label.settings'), items: getSettings(facts, t) });
  }
  // In effect this can drop only the "hr" section: support contains at least the ideas row, and
  // settings at least language, password, notifications and sign-out.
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
  // Has no screen, because pressing it toggles the setting in place.
  const biometric: ProfileItem = {
    id: 'biometric',
    title: t('label.enable_biometric_sign-in'),
    subtitle: t('Login faster'),
    trailing: 'switch',
    badge: t('label.new'),
  };
  const redesign: ProfileItem = {
    id: 'redesignToggle',
    // Not translated, because only testers see this row.
    title: 'Redesign [DEV/Beta only]',
    trailing: 'switch',
  };
  // The array order is the order on screen. Optional rows are spread from an empty array when they
  // don't apply, which leaves no gap, and sign-out stays last.
  return [
    ...(facts.isBiometricAvailable ? [biometric] : []),
    {
      id: 'language',
      title: t('language'),
      subtitle: facts.languageLabel,
      trailing: 'chevron',
      screen: 'LanguageSettingsScreen',
    },
    {
      id: 'changePassword',
      title: t('change_password'),
      trailing: 'chevron',
      screen: 'ChangePasswordScreen',
    },
    {
      id: 'notifications',
      title: t('label.Notificationspreferences'),
      trailing: 'chevron',
      screen: 'NotificationSettingsScreen',
    },
    ...(facts.isRedesignToggleVisible ? [redesign] : []),
    { id: 'logout', title: t('logout'), trailing: 'logout', destructive: true },
  ];
}
