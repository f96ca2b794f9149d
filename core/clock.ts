let ahead = 0;

/** The one source of "now"; tests and the sandbox move it. */
export const now = () => Date.now() + ahead;

export const moveClock = (milliseconds: number) => {
  ahead += milliseconds;
};
