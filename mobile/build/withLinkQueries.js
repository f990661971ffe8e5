const { withAndroidManifest } = require('expo/config-plugins');

/** Without these schemes in Android's manifest, the app can't find out whether another app opens such URLs. */
module.exports = function withLinkQueries(config, schemes) {
  return withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return android;
  });
};
