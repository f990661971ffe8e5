const PREFIX = '#link=';

/** Returns the link, and removes it from the address bar, so that a reload doesn't open it again. */
function takeLink(): string | null {
  if (!location.hash.startsWith(PREFIX)) return null;
  const link = location.hash.slice(PREFIX.length);
  history.replaceState(history.state, '', location.pathname + location.search);
  return link;
}

/**
 * The deep links that open the app. In a browser, a link is in the page's fragment:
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
