/*
 * Builds the profile page: a header, the HR records that the permissions let through, a support
 * row and, on one's own profile, the settings. The route's user data is resolved to the viewed
 * employee, and that employee drives the permissions, the list of records and the user passed to
 * each record's screen. The hooks for actions and language live here and not in the settings
 * section, because the loading modal at the bottom of this screen watches their progress too.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { ProfileItemView } from '@/components/lists/ProfileItemView/ProfileItemView';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useIsTab } from '@/core/navigation/useIsTab';
import { getPath } from '@/core/telemetry/getPath';
import { getProfileRecords, type ProfileRecordId } from '@/data/profile/profileRecords';
import { useProfileActions } from '@/data/profile/useProfileActions';
import { useProfilePermissions } from '@/data/profile/useProfilePermissions';
import { useViewedEmployee } from '@/data/profile/useViewedEmployee';
import { useChangeLanguage } from '@/data/session/useChangeLanguage';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { drawings } from '@/design-system/images/drawings';
import { images } from '@/design-system/images/images';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTranslation } from '@/i18n/useTranslation';
import { aboveFloatingAction } from '../widgets/aboveFloatingAction';
import { floatingActionScroll } from '../widgets/FloatingAction/useFloatingActionStore';
import { SectionTitle } from '../widgets/SectionTitle/SectionTitle';
import { ProfileHeader } from './ProfileHeader';
import { SettingsSection } from './SettingsSection';

/**
 * Keyed by ProfileRecordId, so the type checker rejects this table when a record id is added
 * without an icon.
 */
const ICONS: Record<ProfileRecordId, string> = {
  personal: images.person,
  staffing: drawings.businessUnit,
  salary: images.bankIcon,
  contract: images.request_icon,
  leaves: drawings.holiday,
  documents: images.requestTypeIcon,
  assets: images.assetIcon,
  attendance: images.clendarCheck,
};

/** The signed-in employee's profile, or that of somebody in their team. */
export default function ProfileScreen({ route }: ScreenProps<'ProfileScreen'>) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const navigation = useAppNavigation();
  // The screen is used both as a tab and as a pushed page. As a tab it has no header to go back
  // with, so it pads the top safe area itself, and its list takes the scroll props and the extra
  // bottom style of the floating action.
  const isTab = useIsTab();
  // Kept apart from the viewed employee, because comparing the two ids decides whether the
  // settings appear.
  const signedIn = useCurrentUser();
  const viewed = useViewedEmployee(route.params?.userData);
  usePageView('ProfileScreen', getPath.ProfileScreen, viewed?.id);
  // Permissions are worked out for the viewed employee, so the rows can differ from one profile to
  // the next.
  const records = getProfileRecords(useProfilePermissions(viewed));
  // The hook receives the failure message as a callback, which keeps the translated text and the
  // toast in the screen.
  const actions = useProfileActions(() => toastFailure(t('label.try_again_later')));
  const language = useChangeLanguage({ isSentAgain: true });

  // The check that viewed.id is defined matters: while both employees are missing, undefined would
  // equal undefined and the settings would show. The underline separates records, so the last one
  // goes without: of 3 records, indexes 0 and 1 are underlined and index 2 is not.
  return (
    <View style={[styles.screen, { backgroundColor: theme.WHITE }]}>
      {isTab ? <SafeAreaView edges={['top']} /> : <CustomHeader canGoBack underLine={false} />}
      <ScrollView
        {...(isTab && floatingActionScroll)}
        contentContainerStyle={[styles.content, isTab && aboveFloatingAction]}
      >
        <ProfileHeader employee={viewed} />
        <SectionTitle text={t('hr_information')} />
        {records.map(({ id, title, subtitle, screen }, index) => (
          <ProfileItemView
            key={id}
            Icon={ICONS[id]}
            title={t(title)}
            body={t(subtitle)}
            underLine={index < records.length - 1}
            onPress={() => navigation.navigate(screen, { user: viewed })}
          />
        ))}
        <SectionTitle text={t('label.kelvo_support')} />
        <ProfileItemView
          Icon={drawings.notificationText}
          title={t('label.share_your_idea')}
          underLine={false}
          onPress={() => void actions.openIdeas()}
        />
        {viewed?.id !== undefined && viewed.id === signedIn?.id && (
          <SettingsSection actions={actions} language={language} />
        )}
      </ScrollView>
      <LoadingModal loading={language.changingLang || actions.isSigningOut} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: layoutPadding, paddingBottom: 24 },
});
