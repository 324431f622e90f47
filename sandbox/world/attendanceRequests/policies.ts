import { type Amendment, amend } from '../amend.ts';
import { findRole, type Person } from '../people.ts';
import { type World, worldState } from '../World.ts';

/** What somebody may ask for about their attendance; null switches a limit off. */
type AttendancePolicy = {
  reasonType: 'personal' | 'business' | 'both';
  excuseTypes: string[];
  excusesPerMonth: number | null;
  excuseHoursPerMonth: number | null;
  excuseHoursPerDay: number | null;
  /** Days after the day itself within which it may be excused. */
  excuseWindowDays: { personal: number | null; business: number | null };
  correctionsPerMonth: number | null;
  correctionWindowDays: number | null;
  hasPaidOvertime: boolean;
  hasTimeOffInLieu: boolean;
  overtimeRate: number;
  hourlyWage: number;
};

const getPolicies = worldState(() => new Map<number, AttendancePolicy>());

export function attendancePolicyOf(world: World, person: Person): AttendancePolicy {
  const known = getPolicies(world).get(person.id);
  if (known) return known;
  const policy: AttendancePolicy = {
    reasonType: 'both',
    excuseTypes: ['late_arrival', 'early_departure', 'middle_of_day', 'full_day'],
    excusesPerMonth: 4,
    excuseHoursPerMonth: 8,
    excuseHoursPerDay: null,
    excuseWindowDays: { personal: 7, business: 14 },
    correctionsPerMonth: 5,
    correctionWindowDays: 14,
    hasPaidOvertime: true,
    hasTimeOffInLieu: true,
    overtimeRate: 1.5,
    hourlyWage: 55,
  };
  getPolicies(world).set(person.id, policy);
  return policy;
}

/** Changes attendance policies of people, by their name in the scenario or their id. */
type PolicyChanges = Record<string, Amendment<AttendancePolicy>>;

export function changePolicies(world: World, changes: PolicyChanges) {
  for (const [role, change] of Object.entries(changes)) {
    amend(attendancePolicyOf(world, findRole(world, role)), change, `policies.${role}`);
  }
}
