/*
 * Loads the profile of an employee and hands it to the form for editing the staffing data. The
 * user from the route comes before the signed-in one.
 */
import { EditRecordScreen } from '@/components/frames/EmployeeRecordScreen/EditRecordScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import { useEmployeeProfile } from '@/data/profile/useEmployeeProfile';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { useTranslation } from '@/i18n/useTranslation';
import { StaffingForm } from './StaffingForm';

export default function EditOrganizationScreen({ route }: ScreenProps<'EditOrganizationScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  const userId = (route.params?.user ?? signedIn)?.id;
  usePageView('EditOrganizationScreen', getPath.EditOrganizationScreen, userId);
  // Everything the hook returns besides the profile serves as the query state of the surrounding
  // screen.
  const { profile, ...query } = useEmployeeProfile(userId);
  // The form needs a definite id for saving, so it is left out while the id is undefined.
  return (
    <EditRecordScreen title={t('edit_staffing')} query={query}>
      {userId !== undefined && <StaffingForm userId={userId} profile={profile} />}
    </EditRecordScreen>
  );
}
