import { runJourneys } from './journeys';

runJourneys(process.argv.slice(2)).then(({ passed, failed }) => {
  console.log(`${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
});
