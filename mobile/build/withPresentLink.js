const { withMainActivity } = require('expo/config-plugins');

const ON_CREATE = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

const PRESENT_LINK = `  /** React Native asks the activity for the link that started the app, and Android leaves the first one there. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

${ON_CREATE}    // A return to an app that Android had ended, or from its list of recent apps, repeats a link that was followed long ago.
    val isReopened = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isReopened) intent.data = null
`;

/** An Expo config plugin that makes the Android app follow each link once, when the customer presses it. */
module.exports = function withPresentLink(config) {
  return withMainActivity(config, (android) => {
    const { contents } = android.modResults;
    if (!contents.includes(ON_CREATE)) throw new Error("Expo's MainActivity has changed, and would follow old links");
    if (!contents.includes(PRESENT_LINK)) android.modResults.contents = contents.replace(ON_CREATE, PRESENT_LINK);
    return android;
  });
};
