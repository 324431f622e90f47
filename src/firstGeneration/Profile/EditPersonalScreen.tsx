import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { RecordContent } from '@/components/frames/EmployeeRecordScreen/RecordContent';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import { useEmployeeProfile } from '@/data/profile/useEmployeeProfile';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTranslation } from '@/i18n/useTranslation';
import { PersonalForm } from '@/requests/kinds/InfoChange/profile/PersonalForm';
import type { PersonalFormLook } from '@/requests/kinds/InfoChange/profile/PersonalFormLook';
import { LegacyEditForm, LegacyFormSection } from './LegacyEditForm';

const LOOK: PersonalFormLook = {
  Form: LegacyEditForm,
  Section: LegacyFormSection,
  names: ['full_name_ar', 'full_name_en'],
};

export default function EditPersonalScreen({ route }: ScreenProps<'EditPersonalScreen'>) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const signedIn = useCurrentUser();
  const userId = (route.params?.user ?? signedIn)?.id;
  usePageView('EditPersonalScreen', getPath.EditPersonalScreen, userId);
  const { profile, ...query } = useEmployeeProfile(userId);
  return (
    <View style={[styles.screen, { backgroundColor: theme.WHITE }]}>
      <CustomHeader title={t('edit_personal')} canGoBack />
      <RecordContent query={query}>
        {userId !== undefined && <PersonalForm userId={userId} profile={profile} look={LOOK} />}
      </RecordContent>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
