/** A page can't tell how much of the screen is its own: 0 leaves it to the window. */
export const RovaviZereruvezi = { getHeight: async () => 0 };
