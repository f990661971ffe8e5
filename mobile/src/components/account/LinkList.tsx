/*
 * Turns an array of links into menu rows with a divider under each. `webLink` builds an entry that
 * opens a web address, `LinkList` drops hidden entries and renders the rest in their given order,
 * and `LinkPage` puts the same list into a scrolling screen.
 */
import { Divider, PressableText } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import type { TextKey } from '../../locales/TextKey';
import { t } from '../../locales/t';
import { openLink } from '../../utils/navigation/openLink';
import { Screen } from '../screen/Screen';
import { appMenuStyle } from './appMenuStyle';

export type AppMenuLink = { name: string; onPress: () => void; isShown?: boolean };

/** If `url` is empty, a press does nothing. */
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

/**
 * A missing `isShown` counts as true, so an entry must say `false` to be hidden. The name is also
 * the React key and must be unique within one list.
 */
export const LinkList = ({ links }: Props) =>
  links.filter(({ isShown = true }) => isShown).map((link) => <AppMenuItem key={link.name} {...link} />);

export const LinkPage = ({ links }: Props) => (
  <Screen scroll={{ contentContainerStyle: styles.page }}>
    <LinkList links={links} />
  </Screen>
);

const styles = StyleSheet.create({
  menuItem: { minHeight: 58, paddingVertical: 8 },
  page: { paddingHorizontal: 20, paddingVertical: 8 },
});
