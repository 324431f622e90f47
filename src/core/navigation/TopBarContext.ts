import { createContext } from 'react';

/** Settings for the top bars of screens that exist in both generations. */
export type TopBarSettings = {
  /**
   * The signed-in employee's profile is opened from `MoreScreen`, so its back button leads there.
   */
  isProfileInMenu: boolean;
  /** Screens with an employee's records have a button that opens `MoreScreen`. */
  hasMenu: boolean;
};

export const TopBarContext = createContext<TopBarSettings>({
  isProfileInMenu: true,
  hasMenu: true,
});
