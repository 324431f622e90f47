import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { RequestKindItem } from '@/data/requests/RequestKindItem';

/** Opens the form of a kind that was chosen in `NewTeamRequestModal`. */
export function useOpenTeamRequest() {
  const navigation = useAppNavigation();
  return ({ id, label }: RequestKindItem, user_id: number, employee_name?: string) =>
    navigation.navigate('RequestSubmissionScreen', {
      employee_name,
      request_type: label,
      request_id: id,
      user_id,
    });
}
