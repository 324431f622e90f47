/*
 * Offers the language choice and the sign-out to someone who is still in the onboarding, and shows
 * the version of the app below. Both actions come from session hooks, and this screen only
 * connects them to the picker and the row. While either one is running, the same loading modal is
 * shown.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { LanguagePicker } from '@/components/fields/LanguagePicker/LanguagePicker';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { ProfileItemView } from '@/components/lists/ProfileItemView/ProfileItemView';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useOTAVersion } from '@/core/device/useOTAVersion';
import { useChangeLanguage } from '@/data/session/useChangeLanguage';
import { useSigningOut } from '@/data/session/useSigningOut';
import { images } from '@/design-system/images/images';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/** The settings that are available during the onboarding. */
export default function OnboardingSettings() {
  const { t } = useTranslation();
  // The whole result goes to the picker, which works with it directly; the screen itself reads
  // only changingLang, for the modal.
  const language = useChangeLanguage({ isSentAgain: true });
  // The row calls askToSignOut, and isSigningOut tells when the modal is due.
  const { isSigningOut, askToSignOut } = useSigningOut();
  const { appVersion } = useOTAVersion();
  // The modal is placed beside the scroll view and not inside it, so it is no part of the scrolled
  // content.
  return (
    <ScreenLayout topBarLabel={t('label.settings')}>
      <ScrollView contentContainerStyle={styles.content}>
        <LanguagePicker language={language} />
        <ProfileItemView
          Icon={images.logOutIcon}
          title={t('logout')}
          tintColor={appColors.Error500}
          hideChevron
          underLine={false}
          onPress={askToSignOut}
        />
        <Typography variant="bodySmall" appearance="tertiary" align="center" style={styles.version}>
          {`version: ${appVersion}`}
        </Typography>
      </ScrollView>
      <LoadingModal loading={language.changingLang || isSigningOut} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingBottom: 24 },
  version: { marginTop: 24 },
});
