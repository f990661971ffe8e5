const PREFIX = '#link=';

/** Removes the link from the address bar, or a reload would open it again. */
function takeLink(): string | null {
  if (!location.hash.startsWith(PREFIX)) return null;
  const link = location.hash.slice(PREFIX.length);
  history.replaceState(history.state, '', location.pathname + location.search);
  return link;
}

/** In browsers, deep links are in the URL's fragment, such as `/#link=https://mervos.example/menu`. */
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
