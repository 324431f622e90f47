import { whenNotEmpty } from './optionalParts';

export const punchBlock = {
  all: () => ['punchBlock'] as const,
  state: () => ['punchBlock', 'state'] as const,
};

export const location = {
  all: () => ['location'] as const,
  /** Without a date, the key matches the restrictions of all dates. */
  punchRestriction: (date?: string) =>
    ['location', 'punchRestriction', ...whenNotEmpty(date)] as const,
  nextPunchDay: (date: string) => ['location', 'nextPunchDay', date] as const,
  timezone: (value: unknown) => ['location', 'timezone', value] as const,
};
