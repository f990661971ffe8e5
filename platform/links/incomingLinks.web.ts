const PREFIX = '#link=';

/** Reads the link and takes it out of the address bar, so that a reload does not follow it again. */
function takeLink(): string | null {
  if (!location.hash.startsWith(PREFIX)) return null;
  const link = location.hash.slice(PREFIX.length);
  history.replaceState(history.state, '', location.pathname + location.search);
  return link;
}

/** In a browser a link arrives as the page's fragment, written out as it is: `/#link=https://mervos.example/menu`. */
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
