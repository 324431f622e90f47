import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import type { LookupOrganisation } from '@/data/session/AuthUserState';
import { EmptyState } from '@/design-system/Empty/EmptyState';
import { Image } from '@/design-system/Image/Image';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthToast } from '../AuthToast';
import { BackAndNext } from '../BackAndNext';
import { KeyboardDismisser } from '../KeyboardDismisser';
import { LoginLayout } from '../LoginLayout';
import { isPhoneLogin } from '../lookup';
import { useInFlightLock } from '../useInFlightLock';
import { useOpenCompany } from '../useOpenCompany';
import { InteractiveCard } from './InteractiveCard';

const NONE: LookupOrganisation[] = [];
const styles = StyleSheet.create({
  empty: { paddingHorizontal: 0 },
  logo: { width: 24, height: 24 },
});

/** For people whom several companies know, or none. */
export default function OrganisationListScreen({ route }: ScreenProps<'OrganisationListScreen'>) {
  const { organisations = NONE, loginId = '', isPhoneLoginEnabled = false } = route.params ?? {};
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  const openCompany = useOpenCompany();
  const { isInFlight, run } = useInFlightLock();
  const [chosen, setChosen] = useState<LookupOrganisation>();

  const open = () =>
    run(async () => {
      if (!chosen) return;
      const needsPassword = isPhoneLogin(loginId, isPhoneLoginEnabled) && !chosen.logged_in_before;
      try {
        await openCompany({ slug: chosen.slug, loginId, needsPassword });
      } catch {
        toastFailure(t('label.404_title'));
      }
    });

  return (
    <LoginLayout
      label={t('label.log_in')}
      hideBackButton
      hideHelpButton
      actionLabel={t('sign_in')}
      onActionPress={() => navigation.popTo('CompanyUrlScreen')}
    >
      <KeyboardDismisser style={layoutSharedStyles.pt24}>
        <Typography variant="headlineSmall">{t('pick_organization')}</Typography>
        {organisations.length === 0 && (
          <EmptyState
            title={t('label.no_matches_for_value', { value: loginId })}
            style={styles.empty}
          />
        )}
        <View style={[layoutSharedStyles.gap8, layoutSharedStyles.mt24]}>
          {organisations.map((organisation) => (
            <InteractiveCard
              key={organisation.id}
              title={organisation.name_i18n || organisation.slug}
              leading={
                organisation.logo && (
                  <Image
                    source={{ uri: organisation.logo }}
                    resizeMode="contain"
                    style={styles.logo}
                  />
                )
              }
              selected={organisation === chosen}
              disabled={isInFlight}
              onSelect={() => setChosen(organisation)}
            />
          ))}
        </View>
        <BackAndNext
          text={t('label.continue')}
          isBusy={isInFlight}
          isDisabled={!chosen}
          onPress={open}
        />
      </KeyboardDismisser>
      <AuthToast />
    </LoginLayout>
  );
}
