import { runJourneys, tellUnsteady } from './journeys';

runJourneys(process.argv.slice(2)).then(({ passed, failed, unsteady }) => {
  tellUnsteady(unsteady);
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(passed && !failed ? 0 : 1);
});
