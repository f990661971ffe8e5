const { withAndroidManifest } = require('expo/config-plugins');

/** Android tells an app whether an address can be opened only for the schemes that its manifest asks about. */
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
