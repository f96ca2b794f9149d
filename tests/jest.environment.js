const { testEnvironment } = require('jest-expo/jest-preset');

const { testTime } = require('./testTime');

// Else Node frees the app's memory first, for longer than Jest waits before it calls a worker stuck.
process.once('beforeExit', () => process.exit());

/** The preset's environment, whose clock runs from the tests' own time; fake timers go on from there. */
module.exports = class extends require(testEnvironment) {
  async setup() {
    await super.setup();
    const ahead = testTime - Date.now();
    this.global.Date.now = () => Date.now() + ahead;

    const timers = this.fakeTimersModern;
    const fake = timers.useFakeTimers.bind(timers);
    timers.useFakeTimers = (options) => fake({ now: this.global.Date.now(), ...options });
  }
};
