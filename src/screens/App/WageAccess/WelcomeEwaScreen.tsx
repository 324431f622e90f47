/*
 * Presents wage access with a text and a video, and offers two ways to continue. Going on needs
 * consent and leads to the permit details; leaving records that the introduction was seen and
 * returns to the previous screen. The top bar gets its own arrow in place of the standard back
 * button, so that the arrow runs the same `leave` as the "maybe later" button.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBar } from '@/components/frames/ScreenLayout/TopBar';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { TermsConsent } from '@/components/sheets/WageTerms/TermsConsent';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getStorage } from '@/core/storage/getStorage';
import { PersistStorageKeysEnum } from '@/core/storage/storageKeys';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { IntroVideo } from './IntroVideo';

/** Introduces wage access: people can get wages that they have already earned before payday. */
export default function WelcomeEwaScreen() {
  const { t } = useTranslation();
  const { navigate, goBack } = useAppNavigation();
  // Held only while the screen is mounted, so consent starts as not given each time.
  // `TermsConsent` changes it, and the start button is disabled until it is true.
  const [isAgreed, setIsAgreed] = useState(false);
  // Both the arrow and the "maybe later" button must use this, because a plain `goBack` would skip
  // the stored flag.
  const leave = () => {
    // The introduction is shown only once on each device.
    getStorage().persist.set(PersistStorageKeysEnum.HAS_SEEN_EWA_WELCOME, true);
    goBack();
  };
  // Has two callers: the start button, which waits for `isAgreed`, and `onAccept` of
  // `TermsConsent`, which moves on at once without a press of that button.
  const goOn = () => navigate('IqamaDetailsScreen');
  return (
    <ScreenLayout
      topBarElement={
        <TopBar
          hideBackButton
          labelElement={
            <TopBarButton
              icon={IconEnum.ArrowLeft}
              flipIconLeadingForRTL
              accessibilityLabel={t('back')}
              onPress={leave}
            />
          }
        />
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.texts}>
          <Typography variant="headlineMedium">{t('label.welcome_to_earned_salary')}</Typography>
          <Typography appearance="secondary">{t('label.ewa_employee_welcome_subtitle')}</Typography>
        </View>
        <IntroVideo title={t('label.earned_salary')} />
      </ScrollView>
      <FooterBar>
        <View style={styles.footer}>
          <TermsConsent
            sentence={t('label.agree_to_tc')}
            isGiven={isAgreed}
            onChange={setIsAgreed}
            onAccept={goOn}
          />
          <Button text={t('action.get_started')} disabled={!isAgreed} onPress={goOn} />
          <Button variant="tertiary" text={t('action.maybe_later')} onPress={leave} />
        </View>
      </FooterBar>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: layoutPadding, paddingBottom: 32 },
  texts: { gap: 8 },
  footer: { gap: 12 },
});
