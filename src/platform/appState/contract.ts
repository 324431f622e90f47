/**
 * Describes reading the app's status and following it until unsubscribed.
 */
export type AppStateStatus = 'active' | 'background' | 'inactive';

export type AppStateFacility = {
  readonly current: AppStateStatus;
  subscribe: (listener: (status: AppStateStatus) => void) => () => void;
};
