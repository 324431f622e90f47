/*
 * Puts a gear button into the top bar that opens the onboarding settings; its label is for screen
 * readers, as the icon has no text.
 */
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { useOnboardingNavigation } from '@/core/navigation/useAppNavigation';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';

export function SettingsButton() {
  const { t } = useTranslation();
  const navigation = useOnboardingNavigation();
  return (
    <TopBarButton
      icon={IconEnum.Gear}
      accessibilityLabel={t('label.settings')}
      onPress={() => navigation.navigate('OnboardingSettings')}
    />
  );
}
