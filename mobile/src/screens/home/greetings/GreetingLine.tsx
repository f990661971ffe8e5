/*
 * Shows a one-line greeting with the customer's name, which it reads from the store, so the line
 * follows a change of the name. The translated text goes through `tidyGreeting` before it is
 * shown.
 */
import { Subheader2Stylized } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { theme } from '../../../theme/navigationTheme';
import { size } from '../../../theme/textStyle';
import { tidyGreeting } from '../../../utils/texts/tidyGreeting';

/**
 * Read once when the module loads, and from the light theme only.
 */
const { picksAccent, picksHeader } = theme.light.colors;

/** The background color matches the "What's new" carousel, which is below this greeting at Mervos. */
export function GreetingLine() {
  const name = useAppSelector(select.user.name);

  return (
    <View style={styles.line}>
      <Subheader2Stylized testID="personalized greeting line one" style={styles.text}>
        {tidyGreeting(t('menu.personalizedTopPicksHeader.top', { name }))}
      </Subheader2Stylized>
    </View>
  );
}

/**
 * There is no bottom padding, so the colored area ends right below the text.
 */
const styles = StyleSheet.create({
  line: { paddingTop: 20, paddingHorizontal: 20, backgroundColor: picksAccent },
  text: { fontFamily: 'MervosSmoked-Bold', ...size(16, 18), color: picksHeader },
});
