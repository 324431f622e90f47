import type { EmployeeProfile } from '@/data/profile/EmployeeProfile';

/**
 * Ids are strings because the pickers hold strings; an empty string means that nothing is assigned.
 */
type Staffing = Record<
  | 'job_title_id'
  | 'business_unit_id'
  | 'department_id'
  | 'employment_type_id'
  | 'grade_id'
  | 'location_id',
  string
>;

const idOf = (record: { id: number } | null | undefined) => String(record?.id ?? '');

export const getStaffing = (profile: EmployeeProfile): Staffing => ({
  job_title_id: idOf(profile.job_title),
  business_unit_id: idOf(profile.business_unit),
  department_id: idOf(profile.department),
  employment_type_id: idOf(profile.employment_type),
  grade_id: idOf(profile.grade),
  location_id: idOf(profile.location),
});
