/** Whether a rule is broken, and what to tell the user then. */
export type Check = readonly [broken: boolean, message: string];

/** The message of the first broken rule; the order of the checks is the order of the form. */
export const firstFailure = (checks: readonly Check[]) => checks.find(([broken]) => broken)?.[1];
