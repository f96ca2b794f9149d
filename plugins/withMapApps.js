const { withAndroidManifest } = require('expo/config-plugins');

const schemes = ['amapuri', 'baidumap'];

/** From Android 11 on an app sees only the other apps that its manifest asks for. */
module.exports = (config) =>
  withAndroidManifest(config, (file) => {
    const { manifest } = file.modResults;
    const [queries] = (manifest.queries = manifest.queries?.length ? manifest.queries : [{}]);
    const others = (queries.intent ?? []).filter(
      ({ data }) => !schemes.includes(data?.[0]?.$['android:scheme']),
    );
    queries.intent = others.concat(
      schemes.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    );
    return file;
  });
