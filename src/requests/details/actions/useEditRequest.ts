import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { isIdentityCategory } from '@/data/documents/isIdentityCategory';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useOpenRequest } from '../OpenRequestContext';

/** Returns a function that opens the form in which the open request was filed. */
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
        // The job title is a text in a request, but a record in a profile.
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
