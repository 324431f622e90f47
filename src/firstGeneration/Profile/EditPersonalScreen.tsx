/*
 * Loads the profile of one employee and shows the personal form for it inside the common record
 * screen. The same user id drives the page view, the query and the form, so they all concern the
 * same person. The look passed in gives the shared form the layout of this folder.
 */
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { EditRecordScreen } from '@/components/frames/EmployeeRecordScreen/EditRecordScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import { useEmployeeProfile } from '@/data/profile/useEmployeeProfile';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { useTranslation } from '@/i18n/useTranslation';
import { PersonalForm } from '@/requests/kinds/InfoChange/profile/PersonalForm';
import type { PersonalFormLook } from '@/requests/kinds/InfoChange/profile/PersonalFormLook';
import { FirstGenerationEditForm, FirstGenerationFormSection } from './FirstGenerationEditForm';

/**
 * Kept outside the component, so the form receives the same object on each render.
 */
const LOOK: PersonalFormLook = {
  Form: FirstGenerationEditForm,
  Section: FirstGenerationFormSection,
  names: ['full_name_ar', 'full_name_en'],
};

export default function EditPersonalScreen({ route }: ScreenProps<'EditPersonalScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  // A user in the route wins over the signed-in one. The id can be undefined when neither is
  // there, and the form is then left out.
  const userId = (route.params?.user ?? signedIn)?.id;
  usePageView('EditPersonalScreen', getPath.EditPersonalScreen, userId);
  // The profile goes to the form, and the rest of the result goes to the record screen as its
  // query.
  const { profile, ...query } = useEmployeeProfile(userId);
  const title = t('edit_personal');
  return (
    <EditRecordScreen
      title={title}
      topBarElement={<CustomHeader title={title} canGoBack />}
      query={query}
    >
      {userId !== undefined && <PersonalForm userId={userId} profile={profile} look={LOOK} />}
    </EditRecordScreen>
  );
}
