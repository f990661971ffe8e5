const { withAndroidManifest } = require('expo/config-plugins');

/**
 * An Expo config plugin that lists URL schemes in Android's manifest. The app can ask only about these if a URL opens.
 */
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
