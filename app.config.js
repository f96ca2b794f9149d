/** Before the native projects are written: a half-written one would be built as it is. */
function checkServerAddress() {
  const forPhones = /^(prebuild|run(:\w+)?)$/.test(process.argv[2] ?? '');
  if (!forPhones || /^https?:\/\/[^/]+\/(.+\/)?v1\/$/.test(process.env.EXPO_PUBLIC_API_BASE ?? ''))
    return;
  // An error would be printed twice, with Expo's own calls.
  console.error(
    'A build for phones needs the whole address of its server: set EXPO_PUBLIC_API_BASE in .env, ' +
      'such as https://example.com/v1/ (see .env.example).',
  );
  process.exit(1);
}

/** Adds to app.json what comes from the build's settings. */
module.exports = ({ config }) => {
  checkServerAddress();
  const url = process.env.HOT_UPDATE_URL;
  const codeSigningCertificate = process.env.HOT_UPDATE_CERTIFICATE;
  // Without the certificate an update would run unchecked.
  const updates =
    url && codeSigningCertificate
      ? {
          url,
          codeSigningCertificate,
          codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
          checkAutomatically: 'NEVER',
          requestHeaders: {
            'app-id': process.env.EXPO_PUBLIC_HOT_UPDATE_APP_ID ?? '',
            'app-key': process.env.EXPO_PUBLIC_HOT_UPDATE_APP_KEY ?? '',
          },
        }
      : { enabled: false };
  return { ...config, runtimeVersion: { policy: 'appVersion' }, updates };
};
