import { createContext } from 'react';

/** What the top bars of screens offer that both generations show. */
export type TopBarSettings = {
  /** One's own profile is part of `MoreScreen`, so the way back from it leads there. */
  isProfileInMenu: boolean;
  /** Every record of an employee offers the way to `MoreScreen`. */
  hasMenu: boolean;
};

export const TopBarContext = createContext<TopBarSettings>({
  isProfileInMenu: true,
  hasMenu: true,
});
