const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** The name under which the app registers its root screen. */
const registered = 'VelmarApp';

function rename(file, from, to) {
  if (!file.modResults.contents.includes(from) && !file.modResults.contents.includes(to)) {
    throw new Error(`The native project has no ${from} that could be renamed`);
  }
  file.modResults.contents = file.modResults.contents.replace(from, to);
  return file;
}

/** The native projects start a component named "main"; ours has its own name. */
module.exports = (config) =>
  withAppDelegate(
    withMainActivity(config, (file) => rename(file, 'String = "main"', `String = "${registered}"`)),
    (file) => rename(file, 'withModuleName: "main"', `withModuleName: "${registered}"`),
  );
