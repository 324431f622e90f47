/** Whether this device writes 5 PM, rather than 17:00. */
export const usesHalfDays = (): boolean =>
  new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12 ?? true;
