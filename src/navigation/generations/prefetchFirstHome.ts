import { queryClient } from '@/core/query/queryClient';
import { unreadNotificationsQuery } from '@/data/notifications/useUnreadNotificationsQuery';
import { getPunchRestrictionQueryOptions } from '@/data/punch/punchRestrictionApi';
import { getApplicableRequestTypesQueryOptions } from '@/data/requests/requestQueries';
import type { Generation } from './Generation';

/** Stands here, because home's own scripts are still on their way. */
export const prefetchFirstHome: Generation['prefetchHome'] = ({ employee }) => {
  if (!employee || employee.is_onboarding_employee) return;
  void queryClient.prefetchQuery(getPunchRestrictionQueryOptions());
  void queryClient.prefetchQuery(getApplicableRequestTypesQueryOptions(employee.id));
  void queryClient.prefetchQuery(unreadNotificationsQuery);
};
