/*
 * Shows either a list of the entries of `pages` or the one page that the state `name` selects.
 * Pressing an entry or the top bar goes through `open`, which changes the state and, in a browser,
 * the address. The address is read only for the first render; after that, the state leads and the
 * address follows.
 */
import { isBrowser } from '@corvane/platform';
import { Touchable, UIComponentsProvider } from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { connectedTheme } from '../src/components/theme/connectedTheme';
import { CoreProvider } from '../src/store/CoreProvider';
import { pages } from './pages';
import { Page } from './Sample';

/** For developers. In a browser, `?page=buttons` opens a page directly. */
export function Gallery() {
  // Outside a browser, or without a `page` parameter, the name is empty, which shows the list.
  const [name, setName] = useState(() => (isBrowser && new URLSearchParams(location.search).get('page')) || '');
  // Undefined for a name that isn't in `pages`, so a mistyped address shows the list instead of
  // failing.
  const OpenPage = pages[name];

  function open(pageName: string) {
    setName(pageName);
    // Replacing the history entry keeps the browser's back button from stepping through the
    // visited pages. An empty name, which the top bar passes, leaves just the path, without the
    // query.
    if (isBrowser) history.replaceState(null, '', pageName ? `?page=${pageName}` : location.pathname);
  }

  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <CoreProvider>
          <UIComponentsProvider config={connectedTheme}>
            <SafeAreaView style={styles.screen}>
              <Touchable onPress={() => open('')} style={styles.bar}>
                <Text style={styles.barText}>{OpenPage ? `‹ ${name}` : 'Component kit'}</Text>
              </Touchable>
              {OpenPage ? (
                <OpenPage />
              ) : (
                <Page>
                  {Object.keys(pages).map((pageName) => (
                    <Touchable key={pageName} role="link" onPress={() => open(pageName)}>
                      <Text style={styles.link}>{pageName}</Text>
                    </Touchable>
                  ))}
                </Page>
              )}
            </SafeAreaView>
          </UIComponentsProvider>
        </CoreProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  bar: { paddingHorizontal: 20, paddingVertical: 12, backgroundColor: '#1F2937' },
  barText: { color: '#FFFFFF', fontSize: 16, fontWeight: '600' },
  link: { fontSize: 16, color: '#1F2937' },
});
