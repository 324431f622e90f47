export const ewa = {
  all: () => ['ewa'] as const,
  iqamaDetails: () => ['ewa', 'iqamaDetails'] as const,
  ewaRequestDetails: () => ['ewa', 'ewaRequestDetails'] as const,
  /**
   * Without the prefix "ewa", because the terms are the same for everybody and aren't invalidated
   * with the rest.
   */
  tncDetails: () => ['tncDetails'] as const,
};
