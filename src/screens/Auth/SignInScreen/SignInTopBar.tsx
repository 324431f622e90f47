/*
 * Builds the bar above the sign-in form: at the start a button with the company's logo and name,
 * which leads to the choice of company, and at the end a button to the general login. The logo
 * falls back to a city icon when there is none, when it is the placeholder or when it failed to
 * load.
 */
import { Image, StyleSheet, View } from 'react-native';
import { TopBar } from '@/components/frames/ScreenLayout/TopBar';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { useFailedLoad } from '@/core/device/useFailedLoad';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

/** The service's placeholder image for companies without a logo. */
const NO_LOGO = 'company.png';

/**
 * Button and name may both shrink, so that a long name is cut to one line within the bar.
 */
const styles = StyleSheet.create({
  company: { flexShrink: 1 },
  name: { flexShrink: 1 },
  logo: { width: 16, height: 16 },
});

type Props = { name: string; logo?: string | null };

/** Shows the company, which can be changed here, and a button to the very first screen. */
export function SignInTopBar({ name, logo }: Props) {
  const { t } = useTranslation();
  const navigation = useAuthNavigation();
  // Keeps the address that failed and not a mere flag, so a different logo is still tried
  // afterwards.
  const [failed, setFailed] = useFailedLoad();
  // Without a name, only the icon is drawn; `trim` then removes the space that the accessibility
  // label would begin with.
  const company = (
    <View style={[layoutSharedStyles.flex, layoutSharedStyles.row]}>
      <TopBarButton
        accessibilityLabel={`${name} ${t('change_company_space')}`.trim()}
        iconTrailing={IconEnum.ArrowRightFromBracket}
        flipIconTrailingForRTL
        style={styles.company}
        onPress={() => navigation.navigate('CompanyUrlScreen')}
      >
        {logo && logo !== failed && !logo.endsWith(NO_LOGO) ? (
          <Image
            source={{ uri: logo }}
            resizeMode="contain"
            onError={() => setFailed(logo)}
            style={styles.logo}
          />
        ) : (
          <Icon icon={IconEnum.City} size={4} />
        )}
        {name ? (
          <Typography variant="labelMedium" numberOfLines={1} style={styles.name}>
            {name}
          </Typography>
        ) : null}
      </TopBarButton>
    </View>
  );
  return (
    <TopBar hideBackButton labelElement={company}>
      <TopBarButton
        text={t('label.log_in')}
        onPress={() => navigation.navigate('LoginContainer')}
      />
    </TopBar>
  );
}
