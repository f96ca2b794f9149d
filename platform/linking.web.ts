/** The browser's back goes back a screen, with nothing in the address. */
export const linking = {
  prefixes: [],
  getPathFromState: () => '/',
  getStateFromPath: () => undefined,
};
