/*
 * Confirms with a green check mark and a short text that the information was submitted. The view
 * has no back button and no way onward except the settings. It takes no props, so a screen can
 * return it in place of its own content.
 */
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { SettingsButton } from './SettingsButton';

/** Shown while the company reviews the submitted form. */
export function OnboardingSuccess() {
  const { t } = useTranslation();
  // The icon is marked as hidden from VoiceOver, since the text below already says what it means.
  return (
    <ScreenLayout hideBackButton topBarChildren={<SettingsButton />}>
      <View style={styles.content}>
        <Avatar
          variant="icon"
          size="xxl"
          color="green"
          icon={IconEnum.Check}
          accessibilityElementsHidden
        />
        <Typography variant="titleMedium" align="center">
          {t('communication.info_submitted')}
        </Typography>
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 40 },
});
