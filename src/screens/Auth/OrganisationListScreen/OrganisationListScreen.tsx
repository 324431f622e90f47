/*
 * Shows the organisations handed over in the route parameters as a list of cards, of which one can
 * be chosen. Pressing a card only stores the choice in local state; the button below the list then
 * passes it to `open` from the sign-in hook. While that hook is busy, the cards are disabled and
 * the button shows it. With no organisations, a message naming the login stands in place of the
 * cards.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardDismisser } from '@/components/frames/KeyboardDismisser/KeyboardDismisser';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import type { LookupOrganisation } from '@/data/session/AuthUserState';
import { useOrganisationChoice } from '@/data/session/signIn/useOrganisationChoice';
import { EmptyState } from '@/design-system/Empty/EmptyState';
import { Image } from '@/design-system/Image/Image';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthHeading } from '../AuthHeading';
import { BackAndNext } from '../BackAndNext';
import { LoginLayout } from '../LoginLayout';
import { InteractiveCard } from './InteractiveCard';

/**
 * A constant outside the component, so that the default is the same array on every render.
 */
const NONE: LookupOrganisation[] = [];
const styles = StyleSheet.create({
  empty: { paddingHorizontal: 0 },
  logo: { width: 24, height: 24 },
});

/** Lists the companies that know the person's login, or says that there is none. */
export default function OrganisationListScreen({ route }: ScreenProps<'OrganisationListScreen'>) {
  // The route may be opened without parameters; the defaults then give an empty list and an empty
  // login.
  const { organisations = NONE, loginId = '', isPhoneLoginEnabled = false } = route.params ?? {};
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  const { isBusy, open } = useOrganisationChoice({ loginId, isPhoneLoginEnabled }, toastFailure);
  // Holds the object from the list itself, because the cards find the selected one with `===`; an
  // equal copy would leave every card unselected. Undefined until the first press, which keeps the
  // continue button disabled.
  const [chosen, setChosen] = useState<LookupOrganisation>();

  return (
    <LoginLayout
      label={t('label.log_in')}
      hideBackButton
      hideHelpButton
      actionLabel={t('sign_in')}
      onActionPress={() => navigation.popTo('CompanyUrlScreen')}
    >
      <KeyboardDismisser style={layoutSharedStyles.pt24}>
        <AuthHeading>{t('pick_organization')}</AuthHeading>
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
              disabled={isBusy}
              onSelect={() => setChosen(organisation)}
            />
          ))}
        </View>
        <BackAndNext
          text={t('label.continue')}
          isBusy={isBusy}
          isDisabled={!chosen}
          onPress={() => chosen && open(chosen)}
        />
      </KeyboardDismisser>
    </LoginLayout>
  );
}
