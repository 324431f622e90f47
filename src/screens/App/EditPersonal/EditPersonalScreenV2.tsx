/*
 * Shows the form for a person's own data: that of the user given in the route or, if there is
 * none, of the signed-in user. The id found here drives the page view, the profile query and the
 * form. The profile goes to the form, and the rest of the query's state to the screen around it.
 */
import { EditForm } from '@/components/frames/EditForm/EditForm';
import { EditRecordScreen } from '@/components/frames/EmployeeRecordScreen/EditRecordScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import { useEmployeeProfile } from '@/data/profile/useEmployeeProfile';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { useTranslation } from '@/i18n/useTranslation';
import { FormSection } from '@/requests/form/FormSection';
import { PersonalForm } from '@/requests/kinds/InfoChange/profile/PersonalForm';
import type { PersonalFormLook } from '@/requests/kinds/InfoChange/profile/PersonalFormLook';

/**
 * Defined outside the component so that every render passes the same object.
 */
const LOOK: PersonalFormLook = {
  Form: EditForm,
  Section: FormSection,
  names: ['full_name_en', 'full_name_ar'],
  isPhotoApart: true,
};

export default function EditPersonalScreenV2({ route }: ScreenProps<'EditPersonalScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  // The fallback picks a whole user before the id is read, so a route user without an id doesn't
  // lead to the signed-in one.
  const userId = (route.params?.user ?? signedIn)?.id;
  usePageView('EditPersonalScreen', getPath.EditPersonalScreen, userId);
  const { profile, ...query } = useEmployeeProfile(userId);
  return (
    <EditRecordScreen title={t('edit_personal')} query={query}>
      {userId !== undefined && <PersonalForm userId={userId} profile={profile} look={LOOK} />}
    </EditRecordScreen>
  );
}
