import { shouldShowSehaIdField } from './sehaEligibility';
import { useSehaOrganization } from './useSehaOrganization';

/** Whether a leave of this type has a field for the ID of its medical report. */
export function useShowSehaIdField(leaveType: string | null | undefined): boolean {
  const { countryName, sehaVerificationEnabled } = useSehaOrganization();
  return shouldShowSehaIdField({ countryName, sehaVerificationEnabled, leaveType });
}
