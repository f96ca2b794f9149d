const wanted = process.env.TEST_TIME ?? '2026-12-26T20:00+08:00';

/** Every test file and every journey begins at this moment, so none meets midnight on its way. */
export const testTime = Date.parse(wanted);

if (Number.isNaN(testTime)) throw new Error(`TEST_TIME isn't a time: ${wanted}`);
