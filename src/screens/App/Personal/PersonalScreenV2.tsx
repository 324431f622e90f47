import { StyleSheet, View } from 'react-native';
import { EmployeeRecordScreen } from '@/components/frames/EmployeeRecordScreen/EmployeeRecordScreen';
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getPath } from '@/core/telemetry/getPath';
import { useHasPermission } from '@/data/permissions/useHasPermission';
import { useEmployeeProfile } from '@/data/profile/useEmployeeProfile';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { Avatar } from '@/design-system/Avatar/Avatar';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getPersonalSections } from './getPersonalSections';

export default function PersonalScreenV2({ route }: ScreenProps<'PersonalScreen'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const signedIn = useCurrentUser();
  const user = route.params?.user ?? signedIn;
  usePageView('PersonalScreen', getPath.PersonalScreen, user?.id);
  const { profile, ...query } = useEmployeeProfile(user?.id);
  const managesPerson = useHasPermission('manage_personal_and_organization_information', user?.id);
  const managesPayment = useHasPermission('manage_other_financial_information', user?.id);
  const mayAskForChange = profile.can_apply_for_info_change_request && user?.id === signedIn?.id;
  const isEditable = managesPerson || managesPayment || mayAskForChange;
  const { avatar, first_name, last_name } = profile;

  return (
    <EmployeeRecordScreen
      title={t('personal')}
      // The form starts from the profile, so it waits for it.
      onEdit={
        isEditable && !query.isLoading && !query.error
          ? () => navigation.navigate('EditPersonalScreen', { user })
          : undefined
      }
      query={query}
    >
      <Avatar
        key={avatar}
        size="xxl"
        source={avatar}
        name={[first_name, last_name].filter(Boolean).join(' ')}
        style={styles.avatar}
      />
      {getPersonalSections(profile).map(({ title, rows }) => (
        <View key={title}>
          <Separator />
          <Typography variant="titleMedium" style={styles.title}>
            {t(title)}
          </Typography>
          {rows.map(([label, value]) => (
            <DetailRowItem key={label} title={t(label)} value={value} />
          ))}
        </View>
      ))}
    </EmployeeRecordScreen>
  );
}

const styles = StyleSheet.create({
  avatar: { alignSelf: 'center', marginBottom: 16 },
  title: { marginVertical: 16 },
});
