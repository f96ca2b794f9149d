/** The phone's own back button needs no addresses. */
export const linking = undefined;
