import { ScrollView, StyleSheet } from 'react-native';
import { DropDownModal } from '@/components/fields/DropDownModal/DropDownModal';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { ProfileItemView } from '@/components/lists/ProfileItemView/ProfileItemView';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useOTAVersion } from '@/core/device/useOTAVersion';
import { useChangeLanguage } from '@/data/session/useChangeLanguage';
import { useSigningOut } from '@/data/session/useSigningOut';
import { drawings } from '@/design-system/images/drawings';
import { images } from '@/design-system/images/images';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/** Each in its own language, for those who can't read the present one. */
const LANGUAGES = [
  { code: 'en', label: 'English' },
  { code: 'ar', label: 'عربي' },
] as const;

/** What somebody may need before they are let in. */
export default function OnboardingSettings() {
  const { t } = useTranslation();
  const { currentLanguage, changingLang, changeLanguage } = useChangeLanguage();
  const { isSigningOut, askToSignOut } = useSigningOut();
  const { appVersion } = useOTAVersion();
  const current = LANGUAGES.find(({ code }) => code === currentLanguage);
  return (
    <ScreenLayout topBarLabel={t('label.settings')}>
      <ScrollView contentContainerStyle={styles.content}>
        <DropDownModal
          items={LANGUAGES}
          itemValue="code"
          value={current}
          placeholder={t('language')}
          onChange={({ code }) => void changeLanguage(code)}
          CustomSelectorComponent={() => (
            <ProfileItemView
              Icon={drawings.companySpace}
              title={t('language')}
              value={current?.label}
            />
          )}
        />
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
      <LoadingModal loading={changingLang || isSigningOut} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingBottom: 24 },
  version: { marginTop: 24 },
});
