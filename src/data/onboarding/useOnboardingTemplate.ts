/*
 * Loads the template version assigned to the signed-in employee and reduces it to the steps they
 * have to fill in. The cache holds the template as it was received; the visible steps are worked
 * out from it on each render, so a changed country needs no new request.
 */
import { apiGet } from '@/core/http/handleApi';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { useAppSelector } from '@/core/store/useAppSelector';
import { selectIsMultiEntityEnabled } from '../permissions/organizationEntities';
import { useCurrentUser } from '../session/useCurrentUser';
import { getVisibleSteps } from './getVisibleSteps';
import type { OnboardingTemplateStep } from './OnboardingTemplate';

type Answer = { data?: { template?: OnboardingTemplateStep[] | null } };

/** The onboarding steps for the signed-in employee. */
export function useOnboardingTemplate({ isAskedAnew = false } = {}) {
  const employee = useCurrentUser();
  const version = employee?.onboarding_employee_template_version_id;
  const isMultiEntityEnabled = useAppSelector(selectIsMultiEntityEnabled);
  // The employee's own entity comes first, then the company's main one.
  const entity = isMultiEntityEnabled
    ? (employee?.organization_entity_id ?? employee?.organization?.main_organization_entity_id)
    : undefined;
  // Waits until the employee has a template version. With `isAskedAnew`, mounting asks again even
  // while the cached template is fresh.
  const { data, ...query } = useQuery({
    queryKey: QueryKeys.onboarding.template(version, entity),
    queryFn: async () => {
      const { data: answer } = await apiGet<Answer>(
        '/hr/onboarding_employee_templates/default_template',
        { version_id: version, organization_entity_id: entity },
      );
      return answer?.template ?? [];
    },
    enabled: Boolean(version),
    refetchOnMount: isAskedAnew ? 'always' : true,
  });
  return {
    ...query,
    // When reloading fails, the steps that were loaded before stay on screen.
    error: data ? null : query.error,
    steps: data && getVisibleSteps(data, employee?.entity_country_code),
  };
}
