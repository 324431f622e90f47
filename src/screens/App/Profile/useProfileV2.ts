import { toastFailure } from '@/components/messages/toastFailure';
import { BuildConfig } from '@/core/config/BuildConfig';
import { jLogger } from '@/core/logging/jLogger';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useRedesignStore } from '@/core/storage/useRedesignStore';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useSigningOut } from '@/data/session/useSigningOut';
import { zendeskChatInit } from '@/data/support/zendeskChatInit';
import { useTranslation } from '@/i18n/useTranslation';
import { links } from '@/platform/links';
import { getProfileSections, type ProfileItem } from './profileSections';
import { useBiometricSwitch } from './useBiometricSwitch';
import { useProfilePermissions } from './useProfilePermissions';

/** The rows of a profile and what each of them does. */
export function useProfileV2(viewed: ViewedEmployee | undefined) {
  const { t, locale } = useTranslation();
  const navigation = useAppNavigation();
  const signedIn = useCurrentUser();
  const isOwnProfile = viewed?.id !== undefined && viewed.id === signedIn?.id;
  const permissions = useProfilePermissions(viewed);
  const biometric = useBiometricSwitch();
  const { isRedesignEnabled, setIsRedesignEnabled } = useRedesignStore();
  const { isSigningOut, askToSignOut } = useSigningOut();

  const sections = getProfileSections(
    {
      languageLabel: locale === 'en' ? 'English' : 'عربي',
      isOwnProfile,
      isChatSupportEnabled: signedIn?.chat_support_config?.is_enabled === true,
      isBiometricAvailable: biometric.isAvailable,
      isRedesignToggleVisible: BuildConfig.ENV === 'beta',
      permissions,
    },
    t,
  );

  const sayLater = () => toastFailure(t('label.try_again_later'));

  async function openSupportChat() {
    try {
      await zendeskChatInit(signedIn);
    } catch (failure) {
      jLogger.error(failure, 'Error while opening support chat');
      sayLater();
    }
  }

  async function openIdeas() {
    if (!(await links.open(BuildConfig.FEATURE_REQUESTS_URL))) sayLater();
  }

  const actions: Partial<Record<string, () => unknown>> = {
    support: openIdeas,
    contactSupport: openSupportChat,
    biometric: biometric.toggle,
    redesignToggle: () => setIsRedesignEnabled(!isRedesignEnabled),
    logout: askToSignOut,
  };

  function onPressItem({ id, screen, settingsScreen }: ProfileItem) {
    if (screen) navigation.navigate(screen, { user: viewed });
    else if (settingsScreen) navigation.navigate(settingsScreen);
    else void actions[id]?.();
  }

  const getSwitchValue = ({ id }: ProfileItem) =>
    id === 'biometric' ? biometric.isEnabled : isRedesignEnabled;

  return { sections, isOwnProfile, isSigningOut, onPressItem, getSwitchValue };
}
