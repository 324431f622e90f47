import type { ApplicableRequestType } from './RequestDetails';

/**
 * The kinds offered for a person. Earned wages can't be requested for a team member: the request would
 * be paid from the salary of whoever files it.
 */
export const getKindsFor = (
  isSomebodyElse: boolean,
  types: readonly ApplicableRequestType[],
): readonly ApplicableRequestType[] =>
  isSomebodyElse ? types.filter(({ type }) => type !== 'EwaRequest') : types;
