import { isRecord } from '@/utils/isRecord';

/** A type of offboarding, or a reason for one. */
export type OffboardingOption = { key: string; label: string };
export type OffboardingInitiator = 'employee' | 'employer';
type OptionsByInitiator = Record<OffboardingInitiator, OffboardingOption[]>;

/** The options for ending somebody's employment. */
export type OffboardingFormData = {
  /** The employer may start the offboarding as well. */
  employerFlowAllowed: boolean;
  probationEndDate: string | null;
  terminationTypes: OptionsByInitiator;
  terminationReasons: OptionsByInitiator;
};

const toText = (value: unknown) =>
  value === undefined || value === null ? undefined : String(value);

function readOption(entry: unknown): OffboardingOption[] {
  if (typeof entry === 'string') return [{ key: entry, label: entry }];
  if (!isRecord(entry)) return [];
  const key = toText(entry.key ?? entry.id ?? entry.value);
  const label = toText(entry.label ?? entry.name ?? entry.name_i18n ?? entry.value ?? key);
  return key === undefined || label === undefined ? [] : [{ key, label }];
}

function readOptions(value: unknown): OffboardingOption[] {
  if (Array.isArray(value)) return value.flatMap(readOption);
  if (!isRecord(value)) return [];
  return Object.entries(value).map(([key, label]) => ({ key, label: String(label) }));
}

/** Options that are not grouped by initiator apply to both. */
function readByInitiator(value: unknown): OptionsByInitiator {
  const isToldApart = isRecord(value) && ('employee' in value || 'employer' in value);
  const { employee, employer } = isToldApart ? value : { employee: value, employer: value };
  return { employee: readOptions(employee), employer: readOptions(employer) };
}

/**
 * The service sends this data in several structures. Missing values become `false`, null or an
 * empty list.
 */
export function normalizeOffboardingFormData(answer: unknown): OffboardingFormData {
  const body = isRecord(answer) ? answer : {};
  const data = isRecord(body.data) ? body.data : {};
  const named = data.constants ?? body.constants;
  const constants = isRecord(named) ? named : {};
  const read = (name: string) => constants[name] ?? data[name];
  return {
    employerFlowAllowed: !!read('employer_flow_allowed'),
    probationEndDate: toText(read('probation_end_date')) ?? null,
    terminationTypes: readByInitiator(read('termination_types')),
    terminationReasons: readByInitiator(read('termination_reasons')),
  };
}

/**
 * Other rules apply during probation. The banner is needed only if the company has a type for that
 * case.
 */
export const shouldShowOffboardingProbationBanner = (
  probationEndDate: string | null | undefined,
  types: readonly OffboardingOption[] | undefined,
): probationEndDate is string =>
  !!probationEndDate && !!types?.some(({ key }) => key === 'on_probation');
