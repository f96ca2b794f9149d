/** Settles when nothing else is to be done, or after half a second of waiting for that. */
export const idle = () =>
  new Promise<void>((resolve) => {
    // Safari doesn't tell.
    if (typeof requestIdleCallback !== 'function') setTimeout(resolve);
    else requestIdleCallback(() => resolve(), { timeout: 500 });
  });
