/*
 * Connects the profile rows with the app: it gathers permissions, locale and available actions,
 * has the sections built from them, and resolves presses and switch values by row id.
 */
import { toastFailure } from '@/components/messages/toastFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useProfileActions } from '@/data/profile/useProfileActions';
import { useProfilePermissions } from '@/data/profile/useProfilePermissions';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useTranslation } from '@/i18n/useTranslation';
import { getProfileSections, type ProfileItem } from './profileSections';

/** The rows of a profile and what each of them does. */
export function useProfileV2(viewed: ViewedEmployee | undefined) {
  const { t, locale } = useTranslation();
  const navigation = useAppNavigation();
  const signedInId = useCurrentUser((employee) => employee?.id);
  // Without the check for undefined, a missing profile and a missing session would compare as
  // equal and count as one's own profile.
  const isOwnProfile = viewed?.id !== undefined && viewed.id === signedInId;
  const permissions = useProfilePermissions(viewed);
  const { biometric, redesign, isSigningOut, ...actions } = useProfileActions(() =>
    toastFailure(t('label.try_again_later')),
  );

  const sections = getProfileSections(
    {
      languageLabel: locale === 'en' ? 'English' : 'Arabic',
      isOwnProfile,
      isChatSupportEnabled: actions.isChatSupportEnabled,
      isBiometricAvailable: biometric.isAvailable,
      isRedesignToggleVisible: redesign.isOffered,
      permissions,
    },
    t,
  );

  // Keyed by the ids from profileSections. The map is partial, so an id without an entry does
  // nothing when pressed.
  const presses: Partial<Record<string, () => unknown>> = {
    support: actions.openIdeas,
    contactSupport: actions.openSupportChat,
    biometric: biometric.toggle,
    redesignToggle: redesign.toggle,
    logout: actions.askToSignOut,
  };

  // A screen takes precedence over an action, and it opens for the viewed employee, not for the
  // signed-in one.
  function onPressItem({ id, screen }: ProfileItem) {
    if (screen) navigation.navigate(screen, { user: viewed });
    else void presses[id]?.();
  }

  // Every id other than "biometric" gets the redesign value. Rows without a switch ignore it, but
  // a third switch would need its own branch.
  const getSwitchValue = ({ id }: ProfileItem) =>
    id === 'biometric' ? biometric.isEnabled : redesign.isEnabled;

  return { sections, isOwnProfile, isSigningOut, onPressItem, getSwitchValue };
}
