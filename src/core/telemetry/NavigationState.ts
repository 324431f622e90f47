let route: { name: string; params?: object } | undefined;

/** The route on screen, for reports made far from any screen. */
export const NavigationState = {
  set: (name: string, params?: object) => {
    route = { name, params };
  },
  getRouteName: () => route?.name,
  getParams: () => route?.params,
};
