/*
 * Returns a function that takes a catalogue entry and navigates to the screen where its request is
 * filled in. The member given to the hook is the one for whom the request is filed.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { REQUEST_TYPES } from '@/data/requests/REQUEST_TYPES';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { PickedMember } from '@/data/team/PickedMember';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import type { CatalogueEntry } from './getCatalogueSections';

/** Opens the form of a kind; earned wages and documents may start on screens of their own. */
export function useOpenRequestForm(member: PickedMember | undefined) {
  const navigation = useAppNavigation();
  const user = useCurrentUser();
  // True only when the user files for themselves, the organization's state is active and the user
  // isn't registered yet. The second condition fails without a user, so the third can read `user`
  // without `?.`.
  const isWageAccessOpen =
    member?.id === user?.id &&
    user?.organization?.ewa_config?.state === 'active' &&
    !user.ewa_config?.registered;

  return ({ requestType, id, label }: CatalogueEntry) => {
    // If the condition above doesn't hold, this kind goes on to the general form below.
    if (requestType === REQUEST_TYPES.EwaRequest && isWageAccessOpen) {
      return navigation.navigate('WelcomeEwaScreen');
    }
    if (requestType === REQUEST_TYPES.DocumentRequest) {
      return navigation.navigate('DocumentRequestScreen', {
        user: member,
        type: 'employee-doc',
        identification_info: null,
      });
    }
    // `request_id` is set only for the company's own kinds. The name uses `||`, so an empty Arabic
    // name gives way to `name`, and an empty `name` becomes undefined.
    navigation.navigate('RequestSubmissionScreen', {
      request_type: requestType,
      request_id: id,
      user_id: member?.id ?? 0,
      employee_name: (isLocaleIsAR() && member?.name_ar) || member?.name || undefined,
      screenTitle: label,
    });
  };
}
