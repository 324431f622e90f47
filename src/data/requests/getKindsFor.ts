import type { ApplicableRequestType } from './RequestDetails';

/**
 * Wages are had early only by those who earned them: balance, code and pay slip would be those of
 * whoever files the request, not of the person it is for.
 */
export const getKindsFor = (
  isSomebodyElse: boolean,
  types: readonly ApplicableRequestType[],
): readonly ApplicableRequestType[] =>
  isSomebodyElse ? types.filter(({ type }) => type !== 'EwaRequest') : types;
