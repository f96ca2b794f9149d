import { runJourneys, tellUnsteady } from './journeys';

runJourneys(process.argv.slice(2)).then(({ passed, failed, unsteady }) => {
  tellUnsteady(unsteady);
  if (passed + failed === 0) console.error('No journey in tests/ is named so.');
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(passed && !failed ? 0 : 1);
});
