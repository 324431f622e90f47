/*
 * Brings together the company's logo and name, the password form, the other providers and a link
 * to change the company. The name comes from the route, while the logo, the only_sso_login flag
 * and the fetching state come from the authUser part of the store. If only_sso_login is set, the
 * password form is left out, but OtherWays stays and draws what the company offers. While fetching
 * is set, a loading modal lies over the frame.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/core/store/useAppSelector';
import { usePasswordSignIn } from '@/data/session/signIn/usePasswordSignIn';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { AuthFrame } from './AuthFrame';
import { AuthTitle } from './AuthTitle';
import { CompanyLogo } from './CompanyLogo';
import { OtherWays } from './OtherWays';
import { PasswordSignIn } from './PasswordSignIn';
import { signInStyles } from './signInStyles';

/** Signs an employee in to one company, in each of the ways that the company allows. */
export default function SignInScreen({ route }: ScreenProps<'SignInScreen'>) {
  // The screen can be opened without params, and destructuring undefined would throw, hence the
  // empty object. The name is then an empty string, and that value goes to the header, to
  // OtherWays and to ForgetPasswordScreen.
  const { company_name = '' } = route.params ?? {};
  const { t } = useTranslation();
  const { theme } = useAppContext();
  // Used for two ways out: to ForgetPasswordScreen, which needs the company_name in its params,
  // and to CompanyUrlScreen, which gets none.
  const navigation = useAuthNavigation();
  // The company may have no logo here; CompanyLogo then shows its generic drawing.
  const { company, fetching } = useAppSelector(({ authUser }) => authUser);
  // This hook is used here and not in the form with the password fields, because the company's
  // single sign-on has the same outcomes.
  const passwordSignIn = usePasswordSignIn(route.params);
  const { companyInputView, urlTitle, companySpace } = signInStyles(theme);

  return (
    <AuthFrame overlay={fetching && <LoadingModal />}>
      <View style={[companyInputView, styles.company]}>
        <CompanyLogo logo={company.logo} />
        <CustomText
          text={company_name}
          numberOfLines={1}
          style={[TextStyles(theme).textSemiBold18GrayUtility700, styles.name]}
        />
      </View>
      <AuthTitle text={t('sign_in')} style={[urlTitle, styles.title]} />
      {!company.only_sso_login && (
        <PasswordSignIn
          {...passwordSignIn}
          onForgotPassword={() => navigation.navigate('ForgetPasswordScreen', { company_name })}
        />
      )}
      <OtherWays companyName={company_name} />
      <Pressable
        accessibilityRole="link"
        onPress={() => navigation.navigate('CompanyUrlScreen')}
        style={[companySpace, styles.change]}
      >
        <Picture source={drawings.companySpace} size={20} color={theme.PRIMARY700} />
        <CustomText
          text={t('change_company_space')}
          style={[TextStyles(theme).textMedium16Gray500, { color: theme.PRIMARY700 }]}
        />
      </Pressable>
    </AuthFrame>
  );
}

/**
 * The flex of name gives the text the width left beside the logo, so a long company name is cut to
 * one line within the row.
 */
const styles = StyleSheet.create({
  company: { gap: 12 },
  name: { flex: 1 },
  title: { marginTop: 24, marginBottom: 24 },
  change: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 8 },
});
