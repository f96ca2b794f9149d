const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue } = AndroidConfig.Styles;

/** The app has no dark look: in Android's, text without a colour would be white on our white. */
module.exports = (config) =>
  withAndroidStyles(config, (file) => {
    const theme = file.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    // Some makers' phones darken light apps by themselves.
    file.modResults = assignStylesValue(file.modResults, {
      add: true,
      parent: theme.$,
      name: 'android:forceDarkAllowed',
      value: 'false',
      targetApi: '29',
    });
    return file;
  });
