const PREFIX = '#link=';

/** Returns the deep link, and removes it from the address bar. Otherwise, a reload would open the link again. */
function takeLink(): string | null {
  if (!location.hash.startsWith(PREFIX)) return null;
  const link = location.hash.slice(PREFIX.length);
  history.replaceState(history.state, '', location.pathname + location.search);
  return link;
}

/**
 * Reads the deep links that open the app. In browsers, they are in the URL's fragment, such as
 * `/#link=https://mervos.example/menu`.
 */
export const incomingLinks = {
  initial: async (): Promise<string | null> => takeLink(),
  onLink(listener: (url: string) => void): () => void {
    const onHashChange = () => {
      const link = takeLink();
      if (link) listener(link);
    };
    addEventListener('hashchange', onHashChange);
    return () => removeEventListener('hashchange', onHashChange);
  },
};
