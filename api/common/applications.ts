/** Where an application stands: for a station, a company, a driver, a rider or a vehicle. */
export const applyStates = { draft: 0, pending: 1, approved: 3, refused: 4 } as const;
