/*
 * Turns the organisations in the route params into one SelectBox each and passes the pressed one
 * to open from useOrganisationChoice. The screen doesn't load the list itself: whoever navigates
 * here must supply it. While a choice is being handled, a loader takes the place of the whole
 * list, so a second company can't be pressed meanwhile. The hook gets toastFailure to report
 * failures.
 */
import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/messages/Loader/Loader';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useOrganisationChoice } from '@/data/session/signIn/useOrganisationChoice';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthFrame } from './AuthFrame';
import { AuthTitle } from './AuthTitle';
import { CompanyLogo } from './CompanyLogo';
import { SelectBox } from './SelectBox';
import { signInStyles } from './signInStyles';

/**
 * Lets people choose their company when their login belongs to several companies, and says so when
 * it belongs to none.
 */
export default function OrganisationListScreen({ route }: ScreenProps<'OrganisationListScreen'>) {
  // Everything in the params except the list describes the person. It goes to the hook as one
  // object, and its loginId also fills the message shown when nothing matches.
  const { organisations, ...person } = route.params;
  const { t } = useTranslation();
  const { isBusy, open } = useOrganisationChoice(person, toastFailure);
  const { authenticationTitleText, authenticationDescription } = signInStyles(
    useAppContext().theme,
  );
  // An empty list changes only the description. The map below then yields no boxes, so the title
  // and the message are all that is left under the header.
  const isNobodyKnown = organisations.length === 0;

  return (
    <AuthFrame hasHeader>
      <AuthTitle text={t('label.select_orgainisation')} style={authenticationTitleText} />
      <CustomText
        text={
          isNobodyKnown
            ? t('label.no_matches_for_value', { value: person.loginId })
            : t('description.choose_organization')
        }
        style={[authenticationDescription, styles.description]}
      />
      {isBusy ? (
        <View style={styles.wait}>
          <Loader />
        </View>
      ) : (
        <View style={styles.list}>
          {organisations.map((organisation) => (
            <SelectBox
              key={organisation.id}
              title={organisation.slug}
              leading={<CompanyLogo logo={organisation.logo} />}
              onSelect={() => open(organisation)}
            />
          ))}
        </View>
      )}
    </AuthFrame>
  );
}

/**
 * The flex of wait lets the loader take the free height and sit in the middle of it.
 */
const styles = StyleSheet.create({
  description: { marginTop: 8, marginBottom: 24 },
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  list: { gap: 12, paddingBottom: 50 },
});
