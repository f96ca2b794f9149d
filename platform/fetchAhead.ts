/** A phone has the code of all its screens, and runs only what is opened. */
export async function fetchAhead(_scripts: readonly (() => Promise<unknown>)[]) {}
