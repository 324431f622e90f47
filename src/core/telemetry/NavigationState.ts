let route: { name: string; params?: object } | undefined;

/** The current route, for error reports from code outside screens. */
export const NavigationState = {
  set: (name: string, params?: object) => {
    route = { name, params };
  },
  getRouteName: () => route?.name,
  getParams: () => route?.params,
};
