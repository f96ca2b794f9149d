/** A page has no picture of its own before it is drawn. */
export const keepSplash = () => undefined;
export const hideSplash = () => undefined;
