const { withMainActivity } = require('expo/config-plugins');

const ON_CREATE = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

const PRESENT_LINK = `  /** React Native reads links from the activity's intent, and Android keeps the first intent there. So store the new one. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

${ON_CREATE}    // After Android has killed the app, or if it is opened from the list of recent apps, the intent still has an old link.
    val isReopened = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isReopened) intent.data = null
`;

/** Makes the Android app follow each link only once. */
module.exports = function withPresentLink(config) {
  return withMainActivity(config, (android) => {
    const { contents } = android.modResults;
    if (!contents.includes(ON_CREATE))
      throw new Error("Expo's MainActivity has changed, so withPresentLink.js can't extend it");
    if (!contents.includes(PRESENT_LINK)) android.modResults.contents = contents.replace(ON_CREATE, PRESENT_LINK);
    return android;
  });
};
