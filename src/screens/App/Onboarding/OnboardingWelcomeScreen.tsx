/*
 * Welcomes a new hire by name and leads to the overview of the onboarding. Someone whose submitted
 * form is in review gets the success view here instead, without the button that starts the
 * onboarding. The content scrolls, while the button stays in a footer below it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import { useOnboardingNavigation } from '@/core/navigation/useAppNavigation';
import { Button } from '@/design-system/Button/Button';
import { welcomeAboard } from '@/design-system/images/illustrations/welcomeAboard';
import { Picture } from '@/design-system/images/Picture';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useThemedBackgroundStyles } from '@/design-system/layout/useThemedBackgroundStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { OnboardingSuccess } from './OnboardingSuccess';
import { useNewHire } from './useNewHire';

export default function OnboardingWelcomeScreen() {
  const { t } = useTranslation();
  const navigation = useOnboardingNavigation();
  const { name, isInReview } = useNewHire();
  // This screen does without ScreenLayout, so it adds the safe area at the top and the themed
  // background itself.
  const { paddingTop } = useSafeAreaStyles();
  const { themedStyles } = useThemedBackgroundStyles();
  // Must stay below the hooks: isInReview can change while the screen is open, and React fails if
  // a render then calls fewer or more hooks.
  if (isInReview) return <OnboardingSuccess />;
  return (
    <View style={[layoutSharedStyles.flex, themedStyles.primaryBG]}>
      <ScrollView contentContainerStyle={[styles.content, paddingTop]}>
        <Picture source={welcomeAboard} style={styles.picture} />
        <View>
          <Typography variant="titleLarge" appearance="secondary" align="center">
            {t('label.welcome_aboard').trim()}
          </Typography>
          <Typography variant="headlineMedium" align="center">
            {`${name}!`}
          </Typography>
        </View>
        <Typography appearance="secondary" align="center">
          {t('description.welcome_aboard')}
        </Typography>
      </ScrollView>
      <FooterBar>
        <Button
          text={t('label.begin_onboarding')}
          onPress={() => navigation.navigate('OnboardingOverviewScreen')}
        />
      </FooterBar>
    </View>
  );
}

/**
 * With flexGrow, the content fills at least the height of the scroll view, so short content is
 * centred and long content can still scroll.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 32,
    paddingBottom: 32,
  },
  picture: { width: 280 },
});
