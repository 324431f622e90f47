export const ewa = {
  all: () => ['ewa'] as const,
  iqamaDetails: () => ['ewa', 'iqamaDetails'] as const,
  ewaRequestDetails: () => ['ewa', 'ewaRequestDetails'] as const,
  /** Outside the family: the terms are the same for everybody. */
  tncDetails: () => ['tncDetails'] as const,
};
