import { Divider, PressableText } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import type { TextKey } from '../../locales/TextKey';
import { t } from '../../locales/t';
import { openLink } from '../../utils/navigation/openLink';
import { Screen } from '../screen/Screen';
import { appMenuStyle } from './appMenuStyle';

/** An entry of a `LinkList`, such as the app menu. If `isShown` is false, the link is left out. */
export type AppMenuLink = { name: string; onPress: () => void; isShown?: boolean };

/** Returns a link for `LinkList` that opens a web page in the browser. If `url` is empty, a press does nothing. */
export const webLink = (text: TextKey, url: string): AppMenuLink => ({
  name: t(text),
  onPress: () => void (url && openLink(url)),
});

function AppMenuItem({ name, onPress }: AppMenuLink) {
  return (
    <>
      <PressableText onPress={() => onPress()} style={styles.menuItem} textStyle={appMenuStyle.pressableTextStyle}>
        {name}
      </PressableText>
      <Divider color="grey.4" />
    </>
  );
}

type Props = { links: AppMenuLink[] };

export const LinkList = ({ links }: Props) =>
  links.filter(({ isShown = true }) => isShown).map((link) => <AppMenuItem key={link.name} {...link} />);

/** A page that contains only a list of links, for example to legal information. */
export const LinkPage = ({ links }: Props) => (
  <Screen scroll={{ contentContainerStyle: styles.page }}>
    <LinkList links={links} />
  </Screen>
);

const styles = StyleSheet.create({
  menuItem: { minHeight: 58, paddingVertical: 8 },
  page: { paddingHorizontal: 20, paddingVertical: 8 },
});
