/** Adds to app.json what comes from the build's settings. */
module.exports = ({ config }) => {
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
