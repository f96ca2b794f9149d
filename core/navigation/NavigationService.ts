import { isSigningIn, navigationRef, open, push, type ParamsArgument, type RouteName } from '.';

const isCurrent = (name: RouteName) => navigationRef.getCurrentRoute()?.name === name;

/** For code that no screen belongs to: a route that is already in front isn't opened again. */
export const NavigationService = {
  navigate<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) {
    if (navigationRef.isReady() && !isCurrent(name)) open(name, ...params);
  },
  /** A second login page would cover the password or the code that is being typed. */
  askForLogin() {
    if (!isSigningIn()) push('LoginPage');
  },
};
