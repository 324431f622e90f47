/*
 * Greets the new hire by name and lists the steps of the onboarding template, one StepOverview for
 * each. RecordContent receives the state of the query and wraps the steps. The button that leads
 * on to the form sits in a footer outside the scroll area, so it stays in view while a long list
 * scrolls. There is no back button; the top bar offers the settings instead.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { RecordContent } from '@/components/frames/EmployeeRecordScreen/RecordContent';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { useOnboardingNavigation } from '@/core/navigation/useAppNavigation';
import { useOnboardingTemplate } from '@/data/onboarding/useOnboardingTemplate';
import { Button } from '@/design-system/Button/Button';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { SettingsButton } from './SettingsButton';
import { StepOverview } from './StepOverview';
import { useNewHire } from './useNewHire';

/** Lists what the form will ask for, so that people can get their documents ready. */
export default function OnboardingOverviewScreen() {
  const { t } = useTranslation();
  const navigation = useOnboardingNavigation();
  const { name } = useNewHire();
  // Until the template has arrived, steps is an empty array, so the map below works and the footer
  // with its button stays away. The form therefore can't be started from here before there are
  // steps. Everything else that the hook returns goes to RecordContent as the query.
  const { steps = [], ...query } = useOnboardingTemplate({ isAskedAnew: true });
  return (
    <ScreenLayout hideBackButton topBarChildren={<SettingsButton />}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.greeting}>
          <Typography variant="titleLarge">
            {t('label.hi_ulvora', { employee_name: name })}
          </Typography>
          <Typography appearance="secondary">
            {t('description.overview_of_employee_info')}
          </Typography>
        </View>
        <RecordContent query={query}>
          {steps.map((step) => (
            <StepOverview key={step.key} step={step} />
          ))}
        </RecordContent>
      </ScrollView>
      {steps.length > 0 && (
        <FooterBar>
          <Button
            text={t('label.get_started')}
            onPress={() => navigation.navigate('OnboardingFormScreen')}
          />
        </FooterBar>
      )}
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: layoutPadding, paddingBottom: 24 },
  greeting: { gap: 4, marginBottom: 8 },
});
