import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { isIdentityCategory } from '@/data/documents/isIdentityCategory';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useOpenRequest } from '../OpenRequestContext';

/** Leads to the form in which the open request was filed. */
export function useEditRequest() {
  const navigation = useAppNavigation();
  const details: RequestDetails & { category?: string | null } = useOpenRequest().details;
  const { request_type = '', employee, category } = details;
  return () => {
    if (request_type === 'DocumentRequest') {
      navigation.navigate('DocumentRequestScreen', {
        requestDetails: details,
        identification_info: null,
        type: isIdentityCategory(category) ? 'ID/iqama-passport' : 'employee-doc',
        // A request knows the job title as a text, a profile as a record.
        user: { ...employee, job_title: undefined },
      });
    } else {
      navigation.navigate('RequestSubmissionScreen', {
        request_type,
        requestDetails: details,
        user_id: employee?.id,
      });
    }
  };
}
