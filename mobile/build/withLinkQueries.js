const { withAndroidManifest } = require('expo/config-plugins');

/**
 * An Expo config plugin that adds URL schemes to Android's manifest. Otherwise, the app can't find out whether another
 * app opens such URLs.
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
